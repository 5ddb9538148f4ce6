import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import type { FloatingLabelInputProps } from "vornix/widgets/inputs/floating-label-input";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { CardInput } from "../../payment/view/card-form/card-form-field";

interface ContactFieldProps extends FloatingLabelInputProps {
  /** The member of the contact model that the field shows. */
  name: "fName" | "lName" | "emailId" | "phoneNumber";
  isValid: boolean;
  showsError: boolean;
}

export const ContactField = observer(function ContactField(props: ContactFieldProps) {
  const { name, isValid, showsError, ...input } = props;
  const { contactInfoModel: contact } = useCheckout();
  return (
    <FormControl isInvalid={showsError && !isValid} ref={useScrollTarget(name)}>
      <CardInput
        clearButtonMode="while-editing"
        isInvalid={!isValid}
        isRequired
        selectTextOnFocus
        value={contact[name] ?? ""}
        {...input}
      />
      <FormControlErrorMessage>{contact.errors[name]}</FormControlErrorMessage>
    </FormControl>
  );
});
