import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";

/** Both reject if the splash screen is already hidden, which is harmless. */
export const keepSplash = () => void preventAutoHideAsync().catch(() => {});
export const removeSplash = () => void hideAsync().catch(() => {});
