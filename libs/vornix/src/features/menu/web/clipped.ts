/** The ribbons of cards stand out over a page's edge, which mustn't make it scroll sideways. */
export const clipped = { overflowX: "clip" } as object;
