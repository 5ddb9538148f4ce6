import { hideAsync } from "expo-splash-screen";
import { useEffect } from "react";
import { InteractionManager } from "react-native";

/** Takes the splash screen away; it may be gone already. */
export const hideSplash = () => void hideAsync().catch(() => {});

/** For a screen that may be the first one: the splash screen goes when it has settled. */
export function useHiddenSplash() {
  useEffect(() => {
    const settled = InteractionManager.runAfterInteractions(hideSplash);
    return () => settled.cancel();
  }, []);
}
