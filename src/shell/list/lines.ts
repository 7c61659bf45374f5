/**
 * The pages of a list in boxes that end with a full line: a page first fills up the last line of the one before.
 * A box that stays the same is the same array, so that what is drawn stays drawn.
 */
export function boxesOf<Row>(pages: readonly Row[][], perLine: number, known: readonly Row[][] = []): Row[][] {
  const boxes: Row[][] = []
  for (const page of pages) {
    const before = boxes[boxes.length - 1]
    const missing = before ? (perLine - before.length % perLine) % perLine : 0
    if (before && missing) boxes[boxes.length - 1] = [...before, ...page.slice(0, missing)]
    if (page.length > missing) boxes.push(missing ? page.slice(missing) : page)
  }
  return boxes.map((box, at) => {
    const old = known[at]
    return old?.length === box.length && old.every((row, index) => row === box[index]) ? old : box
  })
}
