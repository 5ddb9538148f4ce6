import { useEffect } from "react";
import { InteractionManager } from "react-native";
import { hideSplash } from "./splash";

/** For a screen that may be the first one: the splash screen goes when it has settled. */
export function useHiddenSplash() {
  useEffect(() => {
    const settled = InteractionManager.runAfterInteractions(hideSplash);
    return () => settled.cancel();
  }, []);
}
