/** The named values of a node as a plain record, to look at in a log or a test. */
export const snapshot = <Node, Name extends keyof Node>(node: Node, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, node[name]])) as Pick<Node, Name>;
