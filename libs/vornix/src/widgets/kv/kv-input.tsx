/*
 * Adapts the floating label input to two looks, underlined and outlined, with fixed colours for
 * the border and the placeholder.
 */
import type { Ref } from "react";
import type { TextInput } from "react-native";
import { FloatingLabelInput, type FloatingLabelInputProps } from "../inputs/floating-label-input";

export interface KVInputProps
  extends Omit<FloatingLabelInputProps, "InputLeftElement" | "ref" | "variant"> {
  /** The default is "underlined". An outlined field has no label above its text. */
  variant?: "underlined" | "outline";
  /**
   * Takes the place of `ref`, which the props leave out, and reaches the inner input as its `ref`.
   */
  inputRef?: Ref<TextInput>;
}

export function KVInput({ variant = "underlined", showLabel = true, ...props }: KVInputProps) {
  const { inputRef, ...input } = props;
  const isOutlined = variant === "outline";
  // The caller's props follow the presets and can replace them. The left element comes after both,
  // so it stays empty whatever is passed.
  return (
    <FloatingLabelInput
      _focus={{ borderColor: "secondary.50" }}
      borderColor="light.175"
      labelVariant="caption"
      placeholderTextColor="light.125"
      px={isOutlined ? 3 : 0}
      ref={inputRef}
      rounded={isOutlined ? "sm" : 0}
      showLabel={showLabel && !isOutlined}
      variant={variant}
      {...input}
      InputLeftElement={undefined}
    />
  );
}
