import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";

/** Both fail when the splash screen is gone already, which is just as well. */
export const keepSplash = () => void preventAutoHideAsync().catch(() => {});
export const removeSplash = () => void hideAsync().catch(() => {});
