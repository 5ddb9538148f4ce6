import type { View } from "react-native";

/** Does nothing, because phones have no arrow keys. */
export function handleItemKey(_list: View | null, _role: string, _key: string): boolean {
  return false;
}

export function focusChosenItem(_list: View | null, _role: string): void {}
