/** Hides an element, but keeps its space. */
export const invisible = { visibility: "hidden" } as object;
