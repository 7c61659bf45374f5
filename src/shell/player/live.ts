const hls = 'application/vnd.apple.mpegurl'

/** Lets the element play a live station. Yields what ends the connection; it rejects when there is none. */
export async function connect(element: HTMLMediaElement, address: string, broken: () => void): Promise<() => void> {
  if (element.canPlayType(hls)) {
    element.src = address
    return () => undefined
  }
  const { default: Hls } = await import('hls.js/light')
  if (!Hls.isSupported()) throw new Error('This web view plays no live stations')
  const stream = new Hls()
  stream.on(Hls.Events.ERROR, (_event, { fatal }) => fatal && broken())
  stream.loadSource(address)
  stream.attachMedia(element)
  return () => stream.destroy()
}
