import { observer } from "mobx-react-lite";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from "vornix/widgets/inputs/floating-label-input";
import { useWaitlist } from "../../use-waitlist";
import { phoneText } from "./phone-text";

interface ContactFieldProps extends FloatingLabelInputProps {
  /** The field of the model that this input shows. */
  name: "firstName" | "lastName" | "phoneNumber" | "email";
}

/** An input for contact data. Empty fields show an error only after a try to send the form. */
export const ContactField = observer(function ContactField({
  name,
  isDisabled,
  children,
  ...input
}: ContactFieldProps) {
  const { joinWaitlistModel: model } = useWaitlist();
  const error = model.errors[name];
  const showsError =
    Boolean(error) && (Boolean(model[name]) || model.joinWaitListFormSubmitCount > 0);
  return (
    <FormControl isDisabled={isDisabled} isInvalid={showsError}>
      <FloatingLabelInput
        autoCorrect={false}
        borderColor="themeSectionSeparator"
        clearButtonMode="while-editing"
        isRequired
        returnKeyType="next"
        spellCheck={false}
        submitBehavior="submit"
        value={name === "phoneNumber" ? phoneText(model.phoneNumber) : model[name]}
        variant="underlined"
        {...input}
      />
      <FormControlErrorMessage>{error}</FormControlErrorMessage>
      {showsError ? null : children}
    </FormControl>
  );
});
