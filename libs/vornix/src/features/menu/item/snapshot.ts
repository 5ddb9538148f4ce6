/** Returns the named properties as a plain object. */
export const snapshot = <Node, Name extends keyof Node>(node: Node, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, node[name]])) as Pick<Node, Name>;
