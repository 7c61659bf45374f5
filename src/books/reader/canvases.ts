/** Drawing surfaces are large: the few that the pages near the reader need are used again and again. */
const idle: HTMLCanvasElement[] = []
const mostIdle = 4

export const takeCanvas = () => idle.pop() ?? document.createElement('canvas')

export function giveBack(canvas: HTMLCanvasElement) {
  canvas.remove()
  // An empty surface holds no memory.
  canvas.width = 0
  canvas.height = 0
  if (idle.length < mostIdle) idle.push(canvas)
}
