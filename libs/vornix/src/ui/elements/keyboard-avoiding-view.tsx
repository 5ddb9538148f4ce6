import type { Ref } from "react";
import {
  KeyboardAvoidingView as NativeKeyboardAvoidingView,
  type KeyboardAvoidingViewProps as NativeProps,
} from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";

const kind = defineElement("KeyboardAvoidingView", "view", {}, [
  "behavior",
  "contentContainerStyle",
  "enabled",
  "keyboardVerticalOffset",
]);

interface KeyboardAvoidingViewProps extends KitProps, Omit<NativeProps, keyof KitProps> {
  ref?: Ref<NativeKeyboardAvoidingView>;
}

export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  const { native, style } = useElement(kind, props);
  return <NativeKeyboardAvoidingView {...native} style={style} />;
}
