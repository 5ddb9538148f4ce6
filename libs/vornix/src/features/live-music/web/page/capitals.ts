export const capitals = { textTransform: "uppercase" } as const;
