import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import { VStack } from "vornix/ui/elements/stack";
import { ContactField } from "./contact-field";
import { ShowPhoneNo } from "./show-phone-no";

const cleanName = (typed: string) => removeSpecialCharactersFormName(typed.trimStart());

interface ContactInfoFormProps {
  /** Called when the guest edits the name or the email address, so that the form stays open. */
  onTyping?: () => void;
}

/**
 * The form for the guest's contact details. For to-go deliveries, the phone field is on the
 * checkout's first page.
 */
export const ContactInfoForm = observer(function ContactInfoForm({
  onTyping,
}: ContactInfoFormProps) {
  const { contactInfoModel: contact, orderInstructionModel } = useCheckout();
  const showsError = contact.showFormError;
  const name = {
    autoCapitalize: "words",
    showsError,
    maxLength: contact.firstNameMaxLength,
  } as const;
  return (
    <VStack space={5}>
      <ContactField
        {...name}
        autoComplete="given-name"
        isValid={contact.isFirstNameValid}
        label="First Name"
        name="fName"
        onChangeText={(text) => {
          contact.fName = cleanName(text);
          onTyping?.();
        }}
        textContentType="givenName"
      />
      <ContactField
        {...name}
        autoComplete="family-name"
        isValid={contact.isLastNameValid}
        label="Last Name"
        name="lName"
        onChangeText={(text) => {
          contact.lName = cleanName(text);
          onTyping?.();
        }}
        textContentType="familyName"
      />
      <ContactField
        autoCapitalize="none"
        autoComplete="email"
        showsError={showsError}
        isValid={contact.isEmailValid}
        keyboardType="email-address"
        label="Email"
        maxLength={contact.emailMaxLength}
        name="emailId"
        onChangeText={(text) => {
          contact.emailId = text.trim();
          onTyping?.();
        }}
        textContentType="emailAddress"
      />
      {contact.phoneNumberVisible && !orderInstructionModel.isToGoDeliveryOrder && <ShowPhoneNo />}
    </VStack>
  );
});
