import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from "vornix/widgets/inputs/floating-label-input";

interface EclubInputProps extends FloatingLabelInputProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  error?: string | false;
}

export const EclubInput = ({ error, ...input }: EclubInputProps) => (
  <FormControl flex={{ md: 1 }} isInvalid={Boolean(error)} isRequired>
    <FloatingLabelInput
      autoCapitalize="none"
      autoComplete="off"
      autoCorrect={false}
      borderColor={error ? "EClubInputErrorColor" : "themeSectionSeparator"}
      returnKeyType="done"
      variant="underlined"
      {...input}
    />
    <FormControlErrorMessage _text={{ color: "EClubInputErrorColor" }}>
      {error || ""}
    </FormControlErrorMessage>
  </FormControl>
);
