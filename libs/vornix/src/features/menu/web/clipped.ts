/** Keeps the ribbons on the cards from making the page scroll sideways. */
export const clipped = { overflowX: "clip" } as object;
