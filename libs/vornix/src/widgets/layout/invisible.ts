/**
 * Hides controls of the web site that can't be used before the stores have loaded. Their space
 * stays.
 */
export const invisible = { visibility: "hidden" } as object;
