import { useEffect, useState } from "react";
import { Keyboard, type KeyboardEvent, Platform } from "react-native";
import { useLatest } from "vornix/ui/elements/use-latest";

// Only iOS has events that come before the keyboard moves.
const [shows, hides] =
  Platform.OS === "ios"
    ? (["keyboardWillShow", "keyboardWillHide"] as const)
    : (["keyboardDidShow", "keyboardDidHide"] as const);

function useKeyboardEvents(onShow: (event: KeyboardEvent) => void, onHide: () => void): void {
  const latest = useLatest({ onShow, onHide });
  useEffect(() => {
    const listeners = [
      Keyboard.addListener(shows, (event) => latest.current.onShow(event)),
      Keyboard.addListener(hides, () => latest.current.onHide()),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [latest]);
}

/** The height of the on-screen keyboard, 0 while it is hidden. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(() => Keyboard.metrics?.()?.height ?? 0);
  useKeyboardEvents(
    ({ endCoordinates }) => setHeight(endCoordinates.height),
    () => setHeight(0),
  );
  return height;
}

interface KeyboardListeners {
  handleKeyboardStateChange: (isShown: boolean) => void;
}

/** Calls the callback when the on-screen keyboard shows or hides. */
export function useKeyboardListeners({ handleKeyboardStateChange }: KeyboardListeners): void {
  useKeyboardEvents(
    () => handleKeyboardStateChange(true),
    () => handleKeyboardStateChange(false),
  );
}
