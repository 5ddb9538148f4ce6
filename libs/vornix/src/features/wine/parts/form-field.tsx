import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from "vornix/widgets/inputs/floating-label-input";

interface FormFieldProps extends FloatingLabelInputProps {
  /** The error message. False or undefined hides it. */
  error?: string | false;
}

/** A text input in the wine screens' forms. */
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

/** Props for an input of a first or last name. */
export const nameField = {
  autoCapitalize: "words",
  isRequired: true,
  spellCheck: false,
} as const;
