/** The preview's splash screen is an element of the page. */
export const keepSplash = () => {};
export const removeSplash = () => document.getElementById("splash")?.remove();
