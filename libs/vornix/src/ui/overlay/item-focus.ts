import type { View } from "react-native";

/** Answers a key inside a list. Phones have no keys: the guest touches what is meant. */
export function answerItemKey(_list: View | null, _role: string, _key: string): boolean {
  return false;
}

export function focusChosenItem(_list: View | null, _role: string): void {}
