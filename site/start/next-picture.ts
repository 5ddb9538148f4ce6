/** Until the browser has painted what stands in the page now. */
export const nextPicture = () =>
  new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
