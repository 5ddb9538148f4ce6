import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { View } from "react-native";
import { removeSpecialCharactersFormName } from "vornix/foundation/names";
import { t } from "vornix/foundation/texts";
import { Collapse } from "vornix/ui/elements/collapse";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TextArea } from "vornix/ui/form/text-area";
import { SpecialOffersChoice } from "vornix/widgets/inputs/special-offers-choice";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { SectionBand } from "../section-band";
import { useDineInOrder } from "../use-dine-in-order";
import { ContactField } from "./contact-field";

/** The guest's contact, and their instructions for the restaurant. */
export const UserContactDetails = observer(function UserContactDetails() {
  const { contactInfoModel: contact, dineInOrderModel } = useDineInOrder();
  const name = {
    autoCapitalize: "words",
    clean: removeSpecialCharactersFormName,
    maxLength: contact.firstNameMaxLength,
  } as const;
  return (
    <VStack>
      <SectionBand title="Contact Details" />
      <VStack
        p={4}
        ref={(form: View | null) => {
          contact.componentRef = form;
        }}
        space={4}
      >
        <ContactField
          {...name}
          autoComplete="given-name"
          isValid={contact.isFirstNameValid}
          name="fName"
          placeholder="First Name*"
        />
        <ContactField
          {...name}
          autoComplete="family-name"
          isValid={contact.isLastNameValid}
          name="lName"
          placeholder="Last Name*"
        />
        <ContactField
          autoComplete="tel"
          isValid={contact.isPhoneValid}
          keyboardType="number-pad"
          name="phoneNumber"
          placeholder="Mobile Number*"
        />
        <ContactField
          autoCapitalize="none"
          autoComplete="email"
          clean={(typed) => typed.trim()}
          isValid={contact.isEmailValid}
          keyboardType="email-address"
          maxLength={contact.emailMaxLength}
          name="emailId"
          placeholder="Email*"
        />
        <Text color="role.muted" fontSize={12} lineHeight={4}>
          {t("dipo_email_confirmation_text")}
        </Text>
        <SpecialOffersChoice
          isChecked={dineInOrderModel.splOffer}
          onChange={(isWanted) => dineInOrderModel.setSplOffer(isWanted)}
        />
      </VStack>
      {dineInOrderModel.orderAheadOrderDescEnabled && <SpecialInstructions />}
    </VStack>
  );
});

const SpecialInstructions = observer(function SpecialInstructions() {
  const { dineInOrderModel: model } = useDineInOrder();
  const [isOpen, setIsOpen] = useState(true);
  return (
    <VStack borderColor="themeSectionSeparator" borderTopWidth={1} px={4} py={2}>
      <Pressable
        alignItems="center"
        aria-expanded={isOpen}
        direction="row"
        justifyContent="space-between"
        minHeight="44px"
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text color="role.heading" flexShrink={1} variant="title" fontSize={16}>
          ANY SPECIAL INSTRUCTIONS?
        </Text>
        <ArrowIcon direction={isOpen ? "up" : "down"} height={14} stroke="role.heading" width={7} />
      </Pressable>
      <Collapse isOpen={isOpen}>
        <TextArea
          mb={3}
          onChangeText={(typed) => {
            model.specialInstructions = typed;
          }}
          placeholder="Add any special instructions for the order"
          value={model.specialInstructions ?? ""}
        />
      </Collapse>
    </VStack>
  );
});
