import type { Platform } from "react-native";

type OS = typeof Platform.OS;

/** The space below a bottom bar: the safe area, or a little while the keyboard covers that. */
export function removePaddingIfKeyboardOpen(
  bottomInset: number,
  keyboardHeight: number,
  fallback?: number,
): number {
  return (!keyboardHeight && bottomInset) || fallback || 2;
}

/** An iPhone's sheets already begin below its status bar. */
export const getPaddiingTop = (os: OS, topInset: number, extra: number): number =>
  os === "ios" ? extra : topInset + extra;

/** Android makes room for the keyboard by itself. */
export const getPadiingBottom = (os: OS, bottomInset: number, keyboardHeight: number): number =>
  (os === "ios" && keyboardHeight) || bottomInset || 5;
