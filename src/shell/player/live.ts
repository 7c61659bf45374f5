const hls = 'application/vnd.apple.mpegurl'

/** Lets the element play a live station. Yields what ends the connection; it rejects when there is none. */
export async function connect(element: HTMLMediaElement, address: string, broken: () => void, isVoid: () => boolean): Promise<() => void> {
  if (element.canPlayType(hls)) {
    element.src = address
    return () => undefined
  }
  const { default: Hls } = await import('hls.js/light')
  // By now the element may play something else.
  if (isVoid()) return () => undefined
  if (!Hls.isSupported()) throw new Error('This web view plays no live stations')
  const stream = new Hls()
  stream.on(Hls.Events.ERROR, (_event, { fatal }) => fatal && broken())
  stream.loadSource(address)
  stream.attachMedia(element)
  return () => stream.destroy()
}
