import type { ReactNode, Ref } from "react";
import { useState } from "react";
import { Platform, TextInput, type TextInputProps, View } from "react-native";
import { followStates } from "../elements/follow-states";
import { splitStyle } from "../overlay/split-style";
import { defineElement, type ElementKind } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import { State } from "../style/states";
import type { KitProps } from "../style/style-types";
import type { ComponentKey, ComponentTheme } from "../style/theme-types";
import { type FieldState, useFieldReading, useFieldState } from "./field-context";
import { PressField } from "./press-field";
import { selectOnFocus } from "./select-on-focus";

export interface TextFieldProps
  extends KitProps,
    FieldState,
    Omit<TextInputProps, keyof KitProps | "editable" | "readOnly"> {
  ref?: Ref<TextInput>;
  /** Ref of the whole field, including the elements beside the text. */
  wrapperRef?: Ref<View>;
  /** "password" hides the text. */
  type?: "text" | "password";
  InputLeftElement?: ReactNode;
  InputRightElement?: ReactNode;
  /** Called when the field is pressed. A read-only field can open a picker with it. */
  onPressIn?: () => void;
}

const typingProps = [
  "allowFontScaling",
  "autoCapitalize",
  "autoComplete",
  "autoCorrect",
  "autoFocus",
  "blurOnSubmit",
  "caretHidden",
  "clearButtonMode",
  "clearTextOnFocus",
  "contextMenuHidden",
  "cursorColor",
  "defaultValue",
  "disableFullscreenUI",
  "enablesReturnKeyAutomatically",
  "enterKeyHint",
  "importantForAutofill",
  "inputAccessoryViewID",
  "inputMode",
  "keyboardAppearance",
  "keyboardType",
  "maxFontSizeMultiplier",
  "maxLength",
  "multiline",
  "numberOfLines",
  "passwordRules",
  "placeholder",
  "returnKeyLabel",
  "returnKeyType",
  "rows",
  "scrollEnabled",
  "secureTextEntry",
  "selectTextOnFocus",
  "selection",
  "selectionColor",
  "showSoftInputOnFocus",
  "spellCheck",
  "submitBehavior",
  "textContentType",
  "value",
];

export function defineTextField(key: ComponentKey, look: ComponentTheme): ElementKind {
  return defineElement(key, "text", look, typingProps);
}

const textStyles = /^(color|font|letter|line|text|padding)/;
const noRing = Platform.OS === "web" ? ({ outlineStyle: "none" } as object) : undefined;

export function TextField({ kind, ...props }: TextFieldProps & { kind: ElementKind }) {
  const { isDisabled, isInvalid, isReadOnly, isRequired } = useFieldState(props);
  const reading = useFieldReading();
  const [touched, setTouched] = useState(0);
  const states = touched | (isInvalid ? State.invalid : 0) | (isDisabled ? State.disabled : 0);
  const element = useElement(kind, props as KitProps, states);
  followStates(element, setTouched);
  const { native, style, colors } = element;
  const { outer, inner } = splitStyle(style, textStyles);
  // With a line height, iOS places a single line too low.
  if (!props.multiline) delete inner.lineHeight;

  const { onPressIn, type, wrapperRef, InputLeftElement, InputRightElement } = props;
  const name = props.accessibilityLabel ?? reading.accessibilityLabel;
  const isPressOnly = isReadOnly && !isDisabled && onPressIn !== undefined;
  delete native.onPressIn;
  if (Platform.OS === "web") selectOnFocus(native);
  const press = Platform.OS === "web" ? { onPointerDown: onPressIn } : { onPressIn };
  const field = (
    <TextInput
      allowFontScaling={false}
      aria-invalid={isInvalid}
      aria-required={isRequired}
      placeholderTextColor={colors.placeholderTextColor}
      secureTextEntry={type === "password"}
      {...reading}
      {...(!isPressOnly && press)}
      {...native}
      aria-disabled={isDisabled}
      editable={!isDisabled && !isReadOnly}
      style={[{ flex: 1, minWidth: 0, alignSelf: "stretch" }, inner, noRing]}
    />
  );
  return (
    <View ref={wrapperRef} style={[{ flexDirection: "row", alignItems: "center" }, outer]}>
      {InputLeftElement}
      {isPressOnly ? (
        <PressField
          onPress={onPressIn}
          // Leaves out the placeholder if it repeats the name.
          reading={[...new Set([name, props.value || props.placeholder])]
            .filter(Boolean)
            .join(", ")}
        >
          {field}
        </PressField>
      ) : (
        field
      )}
      {InputRightElement}
    </View>
  );
}
