/*
 * Offers text fields that share one implementation, `LineInput`, and differ in the typing hints
 * they pass to it. `LineInput` binds the field to the model, frames it with its error and hands
 * typed text to `change`.
 */
import { observer } from "mobx-react-lite";
import { FieldFrame } from "../field-frame";
import { KVInput, type KVInputProps } from "../kv-input";
import { type TypedFieldProps, useBoundField } from "./use-bound-field";

/**
 * Kept apart from `TextInputProps`, so a caller can set a hint only where a field's own props
 * allow it.
 */
type Typing = Pick<KVInputProps, "autoCapitalize" | "autoComplete" | "keyboardType">;

interface TextInputProps
  extends TypedFieldProps,
    Pick<KVInputProps, "variant" | "maxLength" | "InputRightElement"> {}

/**
 * The hook picks the field's props out of `props` and stars the label if `isRequired` is set. The
 * ref goes to the input through `inputRef`, not to the frame.
 */
const LineInput = observer(function LineInput(props: TextInputProps & Typing) {
  const { register, value, error, label, change } = useBoundField(props);
  return (
    <FieldFrame error={error} flex={1}>
      <KVInput
        InputRightElement={props.InputRightElement}
        autoCapitalize={props.autoCapitalize}
        autoComplete={props.autoComplete}
        clearButtonMode="while-editing"
        inputRef={register}
        isRequired={props.isRequired}
        keyboardType={props.keyboardType}
        label={label}
        maxLength={props.maxLength}
        onChangeText={change}
        returnKeyType="next"
        value={value}
        variant={props.variant}
      />
    </FieldFrame>
  );
});

export const TextInput = (props: TextInputProps) => <LineInput {...props} autoCapitalize="words" />;

export const EmailInput = (props: Omit<TextInputProps, "maxLength">) => (
  <LineInput {...props} autoCapitalize="words" autoComplete="email" keyboardType="email-address" />
);

/**
 * Both hints are defaults, so a caller can replace one and keep the other:
 * `autoComplete="postal-code"` alone still gives the "phone-pad" keyboard.
 */
interface NumberInputProps extends TextInputProps, Pick<Typing, "autoComplete" | "keyboardType"> {}

/** A field for a phone number. For another number, pass another `autoComplete`. */
export const NumberInput = ({
  autoComplete = "tel",
  keyboardType = "phone-pad",
  ...props
}: NumberInputProps) => (
  <LineInput {...props} autoComplete={autoComplete} keyboardType={keyboardType} />
);
