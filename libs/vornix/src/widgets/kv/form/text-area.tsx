/*
 * Connects the kit's text area to a field of a form's model. Typed text goes through `change`, to
 * the caller's `onChange` if there is one and otherwise to the model. The error and a character
 * count share a row that is present only while the field has an error.
 */
import { observer } from "mobx-react-lite";
import { HStack } from "vornix/ui/elements/stack";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import { TextArea as KitTextArea } from "vornix/ui/form/text-area";
import { KVSpacer } from "../kv-spacer";
import { KVText } from "../kv-text";
import { type TypedFieldProps, useBoundField } from "./use-bound-field";

interface TextAreaProps extends Omit<TypedFieldProps, "isRequired"> {
  /**
   * Passed to the control and quoted in the count: 12 characters with a limit of 500 give "12 of
   * 500 characters".
   */
  maxLength?: number;
}

export const TextArea = observer(function TextArea({ maxLength, ...field }: TextAreaProps) {
  // `value` is "" for a null or missing field, so its length can be read without a check.
  // `register` goes on the text area itself, not on the frame around it.
  const { register, value, error, label, change } = useBoundField(field);
  return (
    <FormControl isInvalid={Boolean(error)}>
      <KitTextArea
        _focus={{ borderColor: "secondary.50" }}
        accessibilityLabel={label}
        borderColor="light.175"
        borderWidth={1}
        maxLength={maxLength}
        onChangeText={change}
        placeholder={label}
        placeholderTextColor="light.125"
        ref={register}
        rounded="md"
        value={value}
      />
      {error ? (
        <>
          <KVSpacer size="xs" />
          <HStack justifyContent="space-between" space={2}>
            <FormControlErrorMessage flexShrink={1} mt={0}>
              <KVText.Error>{error}</KVText.Error>
            </FormControlErrorMessage>
            <KVText.Caption flexShrink={0} noOfLines={1}>
              {`${value.length} of ${maxLength} characters`}
            </KVText.Caption>
          </HStack>
        </>
      ) : null}
    </FormControl>
  );
});
