import type { Platform } from "react-native";

type OS = typeof Platform.OS;

/**
 * Returns the padding below a bottom bar: the safe area, or a fixed padding if there is none or the
 * keyboard covers it.
 */
export function removePaddingIfKeyboardOpen(
  bottomInset: number,
  keyboardHeight: number,
  fallback?: number,
): number {
  return (!keyboardHeight && bottomInset) || fallback || 2;
}

/** Adds the safe area at the top, except on iOS. */
export const getPaddiingTop = (os: OS, topInset: number, extra: number): number =>
  os === "ios" ? extra : topInset + extra;

/** Returns the space below a screen's content: an open keyboard on iOS, otherwise the safe area. */
export const getPadiingBottom = (os: OS, bottomInset: number, keyboardHeight: number): number =>
  (os === "ios" && keyboardHeight) || bottomInset || 5;
