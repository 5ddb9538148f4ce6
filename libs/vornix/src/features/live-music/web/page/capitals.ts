/** In wide windows the page calls louder. */
export const capitals = { textTransform: "uppercase" } as const;
