/** Lets the browser answer the guest between two steps of the start. */
export const pause = () => new Promise<void>((resolve) => setTimeout(resolve));
