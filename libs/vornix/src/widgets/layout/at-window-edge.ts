/** `<Box _web={atWindowEdge}>` stays in sight at the foot of the site's pages, which scroll as a whole. */
export const atWindowEdge = { bottom: 0, position: "sticky", zIndex: 1 } as const;
