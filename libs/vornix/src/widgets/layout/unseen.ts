/** Keeps the room of controls on the web site that can't be used before the stores are there. */
export const unseen = { visibility: "hidden" } as object;
