/** Hides an element of a web page, but keeps its space. */
export const invisible = { visibility: "hidden" } as object;
