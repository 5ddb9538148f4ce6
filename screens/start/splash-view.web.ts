/** The preview's HTML page contains the splash screen. */
export const keepSplash = () => {};
export const removeSplash = () => document.getElementById("splash")?.remove();
