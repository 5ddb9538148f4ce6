/** Keeps a page from scrolling sideways where the cards' ribbons extend beyond its edge. */
export const clipped = { overflowX: "clip" } as object;
