import { type ReactNode, use, useCallback, useEffect, useId, useMemo, useState } from "react";
import { View } from "react-native";
import { type BoxProps, createBox } from "../elements/create-box";
import { Text } from "../elements/text";
import { withLabel } from "../elements/with-label";
import { wordsOf } from "../elements/words-of";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import { FieldContext, type FieldState, type FieldText } from "./field-context";

const Field = createBox("FormControl");

interface FormControlProps extends BoxProps, FieldState {}

/** A field of a form: ties a control to its label, its help and its error. */
export function FormControl(props: FormControlProps) {
  const { isDisabled, isInvalid, isReadOnly, isRequired, ...rest } = props;
  const id = useId();
  const [texts, setTexts] = useState<Partial<Record<FieldText, string>>>({});
  const setText = useCallback(
    (part: FieldText, text: string | undefined) => setTexts((now) => ({ ...now, [part]: text })),
    [],
  );
  const value = useMemo(
    () => ({ id, texts, setText, isDisabled, isInvalid, isReadOnly, isRequired }),
    [id, texts, setText, isDisabled, isInvalid, isReadOnly, isRequired],
  );
  return (
    <FieldContext value={value}>
      <Field {...rest} />
    </FieldContext>
  );
}

/** Hands a text of the field to its control, and gives the place where the control finds it. */
function useFieldText(part: FieldText, children: ReactNode): string | undefined {
  const field = use(FieldContext);
  const setText = field?.setText;
  const words = wordsOf(children);
  useEffect(() => {
    setText?.(part, words);
    return () => setText?.(part, undefined);
  }, [part, setText, words]);
  return field ? `${field.id}-${part}` : undefined;
}

const labelKind = defineElement("FormControlLabel", "view", {
  baseStyle: { flexDirection: "row", mb: 1, _text: { fontWeight: "medium" } },
});

/** The name of the field. A required one gets a star, which readers know already. */
export function FormControlLabel(props: BoxProps) {
  const nativeID = useFieldText("label", props.children);
  const isRequired = use(FieldContext)?.isRequired;
  const { native, style, label } = useElement(labelKind, props);
  return (
    <View nativeID={nativeID} {...native} style={style}>
      {withLabel(props.children, label)}
      {isRequired && (
        <Text aria-hidden color="red.600">
          {" *"}
        </Text>
      )}
    </View>
  );
}

const HelperText = createBox("FormControlHelperText", {
  baseStyle: { mt: 1, _text: { color: "gray.600", fontSize: "xs" } },
});

export function FormControlHelperText(props: BoxProps) {
  return <HelperText nativeID={useFieldText("help", props.children)} {...props} />;
}

const ErrorMessage = createBox("FormControlErrorMessage", {
  baseStyle: { mt: 1, _text: { color: "red.600", fontSize: "xs" } },
});

/** What is wrong with the field. It shows only while the field is invalid. */
export function FormControlErrorMessage(props: BoxProps) {
  const isInvalid = use(FieldContext)?.isInvalid;
  return isInvalid ? <ShownError {...props} /> : null;
}

function ShownError(props: BoxProps) {
  const nativeID = useFieldText("error", props.children);
  return <ErrorMessage accessibilityLiveRegion="polite" nativeID={nativeID} {...props} />;
}
