/*
 * Connects a control with its texts through a shared context. `FormControl` holds the state flags
 * and the words of the label, help and error. The text components register their words in an
 * effect and take ids built from the same field id, which is how `aria-describedby` finds them.
 * Because registration happens after rendering, a control gets its name and description in the
 * render that follows.
 */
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

/** A form field, which connects a control with its label, help text and error. */
export function FormControl(props: FormControlProps) {
  // The flags go into the context and not to the box. One left undefined stays so there, and
  // `useFieldState` turns it into false.
  const { isDisabled, isInvalid, isReadOnly, isRequired, ...rest } = props;
  const id = useId();
  const [texts, setTexts] = useState<Partial<Record<FieldText, string>>>({});
  // Several texts can register in one commit, so each update builds on the latest state instead of
  // the rendered one. The function must also keep its identity: it is a dependency of the effect
  // in `useFieldText`, which would otherwise run again after every update that it causes.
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

/**
 * Registers a text with the surrounding `FormControl`, and returns the id for the text's element.
 */
function useFieldText(part: FieldText, children: ReactNode): string | undefined {
  // Outside a `FormControl` this is null: nothing gets registered, and the element gets no id.
  const field = use(FieldContext);
  const setText = field?.setText;
  const words = wordsOf(children);
  // Depends on the words rather than on `children`, which may be new objects in each render. The
  // cleanup clears the text, so that a removed error also leaves the control's description.
  useEffect(() => {
    setText?.(part, words);
    return () => setText?.(part, undefined);
  }, [part, setText, words]);
  return field ? `${field.id}-${part}` : undefined;
}

const labelKind = defineElement("FormControlLabel", "view", {
  baseStyle: { flexDirection: "row", mb: 1, _text: { fontWeight: "medium" } },
});

/** The field's label. Required fields get a star, which screen readers skip. */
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
  // The props come last, so a `nativeID` among them replaces the id that `aria-describedby` refers
  // to.
  return <HelperText nativeID={useFieldText("help", props.children)} {...props} />;
}

const ErrorMessage = createBox("FormControlErrorMessage", {
  baseStyle: { mt: 1, _text: { color: "red.600", fontSize: "xs" } },
});

/** The field's error text, shown only while the field is invalid. */
export function FormControlErrorMessage(props: BoxProps) {
  const isInvalid = use(FieldContext)?.isInvalid;
  return isInvalid ? <ShownError {...props} /> : null;
}

/**
 * A component of its own because hooks can't be called conditionally: mounting it registers the
 * error, and unmounting it clears the error again.
 */
function ShownError(props: BoxProps) {
  const nativeID = useFieldText("error", props.children);
  return <ErrorMessage accessibilityLiveRegion="polite" nativeID={nativeID} {...props} />;
}
