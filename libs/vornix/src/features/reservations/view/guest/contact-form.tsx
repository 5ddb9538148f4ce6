import { observer } from "mobx-react-lite";
import { type Ref, useRef } from "react";
import { Keyboard, type TextInput } from "react-native";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from "vornix/widgets/inputs/floating-label-input";
import { KeyboardDoneBar } from "vornix/widgets/inputs/keyboard-done-bar";
import { ReservationBoxRefs } from "../../form/form-parts";
import { useReservation } from "../../use-reservation";
import { usePlace } from "../use-place";

const doneBar = "reservation-phone";

const name = { autoCapitalize: "words", maxLength: 32 } as const;

/**
 * The guest's name, phone number and e-mail address. They are locked while a reservation is being
 * changed.
 */
export const ContactForm = observer(function ContactForm() {
  const lastName = useRef<TextInput>(null);
  const phone = useRef<TextInput>(null);
  const email = useRef<TextInput>(null);
  const place = usePlace("contact", ReservationBoxRefs.PROFILE_CARD_REF);
  return (
    <VStack space={4} {...place}>
      <Text fontSize={16} role="heading" variant="topUnitPaddingText">
        {t("reservation_text_contact.details", "Contact Details")}
      </Text>
      <HStack flexWrap="wrap" justifyContent="space-between" rowGap={5}>
        <ContactField
          {...name}
          autoComplete="given-name"
          field="firstName"
          label="First Name*"
          onSubmitEditing={() => lastName.current?.focus()}
          textContentType="givenName"
        />
        <ContactField
          {...name}
          autoComplete="family-name"
          field="lastName"
          input={lastName}
          label="Last Name*"
          onSubmitEditing={() => phone.current?.focus()}
          textContentType="familyName"
        />
        <ContactField
          autoComplete="tel"
          field="phoneNumber"
          input={phone}
          inputAccessoryViewID={doneBar}
          keyboardType="phone-pad"
          label="Phone Number*"
          onSubmitEditing={() => email.current?.focus()}
          selectTextOnFocus
          textContentType="telephoneNumber"
        />
        <ContactField
          autoCapitalize="none"
          autoComplete="email"
          field="email"
          input={email}
          keyboardType="email-address"
          label={t("reservation_email_placeholder", "Email*")}
          onSubmitEditing={() => Keyboard.dismiss()}
          textContentType="emailAddress"
        />
      </HStack>
      <KeyboardDoneBar id={doneBar} />
    </VStack>
  );
});

interface ContactFieldProps extends FloatingLabelInputProps {
  field: "firstName" | "lastName" | "phoneNumber" | "email";
  input?: Ref<TextInput>;
}

/** An input for contact data. Its error shows only after an attempt to send the form. */
const ContactField = observer(function ContactField({ field, input, ...look }: ContactFieldProps) {
  const { isEditReservation, isReserveClicked, reservationModel: model } = useReservation();
  const error = isReserveClicked > 0 ? model.errors[field] : undefined;
  const isName = field === "firstName" || field === "lastName";
  return (
    <Box width={{ base: "100%", md: "48%" }} {...usePlace(field)}>
      <FormControl
        isDisabled={model.disableReservation || isEditReservation}
        isInvalid={Boolean(error)}
      >
        <FloatingLabelInput
          autoCorrect={false}
          borderColor={error ? "reservationInputErrorColor" : "themeSectionSeparator"}
          clearButtonMode="while-editing"
          isRequired
          onChangeText={(typed) => {
            // Keyboards add a space after a suggested word.
            if (field === "email") model.email = typed.trim();
            else model[field] = isName ? removeSpecialCharactersFormName(typed) : typed;
          }}
          ref={input}
          returnKeyType="next"
          spellCheck={false}
          submitBehavior="submit"
          value={model[field]}
          variant="underlined"
          {...look}
        />
        <FormControlErrorMessage>{error}</FormControlErrorMessage>
      </FormControl>
    </Box>
  );
});
