import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";

/** Errors only mean that the splash screen is already hidden. */
export const keepSplash = () => void preventAutoHideAsync().catch(() => {});
export const removeSplash = () => void hideAsync().catch(() => {});
