/** Lets the browser handle input between two steps of the start. */
export const pause = () => new Promise<void>((resolve) => setTimeout(resolve));
