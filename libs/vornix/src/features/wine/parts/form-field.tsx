import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from "vornix/widgets/inputs/floating-label-input";

interface FormFieldProps extends FloatingLabelInputProps {
  /** What is wrong with the text, once it is time to say so. */
  error?: string | false;
}

/** A line of the wine screens' forms. */
export const FormField = ({ error, ...input }: FormFieldProps) => (
  <FormControl isInvalid={Boolean(error)}>
    <FloatingLabelInput
      autoCorrect={false}
      borderColor="role.muted"
      clearButtonMode="while-editing"
      returnKeyType="done"
      variant="underlined"
      {...input}
    />
    <FormControlErrorMessage>{error || ""}</FormControlErrorMessage>
  </FormControl>
);

/** For a field with a part of a person's name. */
export const nameField = {
  autoCapitalize: "words",
  isRequired: true,
  spellCheck: false,
} as const;
