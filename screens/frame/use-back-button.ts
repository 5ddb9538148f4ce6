import { useEffect } from "react";
import { BackHandler, Platform } from "react-native";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";

/** Replaces what Android's back button does on a screen. */
export function useBackButton(leave: () => void) {
  const isFocused = useIsFocusedHook();
  const latest = useLatest(leave);
  useEffect(() => {
    if (!isFocused || Platform.OS !== "android") return;
    const button = BackHandler.addEventListener("hardwareBackPress", () => {
      latest.current();
      return true;
    });
    return () => button.remove();
  }, [isFocused, latest]);
}
