import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { Keyboard, type TextInput } from "react-native";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { KeyboardDoneBar } from "vornix/widgets/inputs/keyboard-done-bar";
import { useWaitlist } from "../../use-waitlist";
import { ContactField } from "./contact-field";

interface ContactFormProps {
  isDisabled: boolean;
  /** Selects the texts of the edit page. */
  isEditWaitlist?: boolean;
}

const doneBar = "waitlist-phone";

/** The inputs for the guest's name, phone number and e-mail address. */
export const ContactForm = observer(function ContactForm(props: ContactFormProps) {
  const { isDisabled, isEditWaitlist } = props;
  const { joinWaitlistModel: model } = useWaitlist();
  const lastName = useRef<TextInput>(null);
  const phone = useRef<TextInput>(null);
  const email = useRef<TextInput>(null);
  const name = { autoCapitalize: "words", isDisabled } as const;
  return (
    <VStack ref={(form: unknown) => model.setJoinWaitlistFormContainerRef(form)} space={5}>
      <Text role="heading" variant="joinWaitlist_Form_Title">
        {isEditWaitlist
          ? t("text.editwaitlist.form.title", "Contact Details")
          : t("text.joinWaitlist.form.title", "Contact Details")}
      </Text>
      <ContactField
        {...name}
        autoComplete="given-name"
        label={t("text.joinWaitlist.form.firstName", "First Name*")}
        name="firstName"
        onChangeText={(typed) => {
          model.firstName = removeSpecialCharactersFormName(typed);
        }}
        onSubmitEditing={() => lastName.current?.focus()}
        textContentType="givenName"
      />
      <ContactField
        {...name}
        autoComplete="family-name"
        label={t("text.joinWaitlist.form.lastName", "Last Name*")}
        name="lastName"
        onChangeText={(typed) => {
          model.lastName = removeSpecialCharactersFormName(typed);
        }}
        onSubmitEditing={() => phone.current?.focus()}
        ref={lastName}
        textContentType="familyName"
      />
      <ContactField
        autoComplete="tel"
        inputAccessoryViewID={doneBar}
        isDisabled={isDisabled}
        keyboardType="phone-pad"
        label={t("text.joinWaitlist.form.phone", "Phone Number*")}
        name="phoneNumber"
        onChangeText={(typed) => {
          model.phoneNumber = typed;
        }}
        onSubmitEditing={() => email.current?.focus()}
        ref={phone}
        selectTextOnFocus
        textContentType="telephoneNumber"
      >
        <Text aria-hidden variant="joinWaitlist_Form_Mobile_Number_Info_Text">
          {t("text.joinWaitlist.form.phonenumber.info", "We’ll text you when your table is ready.")}
        </Text>
      </ContactField>
      <ContactField
        autoCapitalize="none"
        autoComplete="email"
        isDisabled={isDisabled}
        keyboardType="email-address"
        label={t("text.joinWaitlist.form.email", "Email*")}
        name="email"
        onChangeText={(typed) => {
          model.email = typed.trim();
        }}
        onSubmitEditing={() => Keyboard.dismiss()}
        ref={email}
        textContentType="emailAddress"
      />
      <KeyboardDoneBar id={doneBar} />
    </VStack>
  );
});
