/** A catalogue tree as one list, each entry before those below it. */
export interface Leaf<Node> {
  node: Node
  depth: number
}

export const flatten = <Node extends { child?: Node[] | null }>(nodes?: Node[] | null, depth = 0): Leaf<Node>[] =>
  (nodes ?? []).flatMap((node) => [{ node, depth }, ...flatten(node.child, depth + 1)])
