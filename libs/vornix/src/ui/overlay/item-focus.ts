import type { View } from "react-native";

/** Moves the keyboard's focus through a list. Phones have none: the guest touches what is meant. */
export function focusNextItem(_list: View | null, _role: string, _key: string): boolean {
  return false;
}

export function focusChosenItem(_list: View | null, _role: string): void {}
