/** `<Box _web={atWindowEdge}>` stays in sight at the foot of the site's pages, which scroll as a whole. */
export const atWindowEdge = { bottom: 0, position: "sticky", zIndex: 1 } as const;

/** `<Box {...fixedAcross} top={…}>` fills the window from there down, and stays while the page scrolls. */
export const fixedAcross = { _web: { position: "fixed" }, bottom: 0, left: 0, right: 0 } as const;
