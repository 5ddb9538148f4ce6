/** The style of headings and buttons in wide windows. */
export const capitals = { textTransform: "uppercase" } as const;
