/** The preview's page has laid a splash screen over the app. */
export const keepSplash = () => {};
export const removeSplash = () => document.getElementById("splash")?.remove();
