import { NavigationContext } from "@react-navigation/native";
import { use, useCallback, useSyncExternalStore } from "react";

/** Whether the screen that contains the widget is in front. Always true outside a navigator. */
export function useIsFocusedHook(): boolean {
  const navigation = use(NavigationContext);
  const follow = useCallback(
    (onChange: () => void) => {
      const stops = [
        navigation?.addListener("focus", onChange),
        navigation?.addListener("blur", onChange),
      ];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  const isFocused = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(follow, isFocused, isFocused);
}
