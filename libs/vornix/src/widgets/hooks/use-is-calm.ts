import { useEffect, useState } from "react";
import { InteractionManager } from "react-native";

/** Turns true when the screen stands and the guest can use it: what is only nice to have can load now. */
export function useIsCalm(): boolean {
  const [isCalm, setIsCalm] = useState(false);
  useEffect(() => {
    const settled = InteractionManager.runAfterInteractions(() => setIsCalm(true));
    return () => settled.cancel();
  }, []);
  return isCalm;
}
