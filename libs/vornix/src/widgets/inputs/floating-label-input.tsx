import { useState } from "react";
import { View } from "react-native";
import { Text } from "vornix/ui/elements/text";
import { useFieldReading } from "vornix/ui/form/field-context";
import { Input } from "vornix/ui/form/input";
import type { TextFieldProps } from "vornix/ui/form/text-field";
import type { VariantName } from "vornix/ui/style/style-types";
import { ClearButton } from "./clear-button";

export interface FloatingLabelInputProps extends TextFieldProps {
  /** The field's placeholder, which moves above the text while the field is focused or filled. */
  label?: string;
  /** False hides the label above the text. */
  showLabel?: boolean;
  /** Called when the field loses focus. An `onBlur` prop would replace the field's own handler. */
  onInputBlur?: () => void;
  borderRadius?: number;
  /** The theme's text variant for the label above the text. */
  labelVariant?: VariantName;
}

const smallLabel = { color: "themeGrey", fontSize: 10, fontWeight: 300, lineHeight: 12 } as const;

export function FloatingLabelInput({ borderRadius, ...props }: FloatingLabelInputProps) {
  const { label, placeholder, value, showLabel = true, onInputBlur } = props;
  const { labelVariant } = props;
  const [focused, setFocused] = useState<{ label?: string }>();
  const [indent, setIndent] = useState(0);
  const reading = useFieldReading();
  const isFocused = focused !== undefined && focused.label === label;
  const name = label || placeholder || "";
  const isFloating = showLabel && Boolean(value || isFocused);
  const canClear = props.clearButtonMode === "while-editing" && isFocused && Boolean(value);
  const isUnderlined = props.variant === "underlined";

  return (
    <Input
      // Without these, a border colour set by the form would hide both states.
      _focus={{ borderColor: "role.muted" }}
      _invalid={{ borderColor: "role.error" }}
      accessibilityHint={reading.accessibilityHint ?? "input field"}
      accessibilityLabel={name || reading.accessibilityLabel}
      onBlur={() => {
        onInputBlur?.();
        setFocused(undefined);
      }}
      onFocus={() => setFocused({ label })}
      placeholder={isFocused ? "" : label}
      radiusValue={borderRadius}
      variant="borderRadiusValue"
      {...props}
      InputLeftElement={
        <>
          {props.InputLeftElement && (
            <View onLayout={({ nativeEvent }) => setIndent(nativeEvent.layout.width)}>
              {props.InputLeftElement}
            </View>
          )}
          {isFloating && (
            <Text
              _web={{ pl: props.pl, top: labelVariant ? "-8px" : "-6px" }}
              aria-hidden
              left={`${props.InputLeftElement ? indent : 0}px`}
              noOfLines={1}
              pointerEvents="none"
              position="absolute"
              right={0}
              top={isUnderlined ? "-4px" : "-14px"}
              zIndex={1}
              {...(labelVariant ? { variant: labelVariant } : smallLabel)}
            >
              {name}
            </Text>
          )}
        </>
      }
      InputRightElement={
        <>
          {canClear && <ClearButton onPress={() => props.onChangeText?.("")} />}
          {props.InputRightElement}
        </>
      }
    />
  );
}
