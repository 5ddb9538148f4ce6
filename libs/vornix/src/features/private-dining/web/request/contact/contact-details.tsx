import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { usePrivateDining } from "../../use-private-dining";
import { Company } from "./company";
import { ContactFields } from "./contact-fields";
import { DOB } from "./dob";
import { LoggedInForm } from "./logged-in-form";
import { PDEclub } from "./pd-eclub";

/** The second step: the contact details, as a summary or as fields. */
export const ContactDetails = observer(function ContactDetails() {
  const { user } = useStore();
  const { privateDiningModel: model } = usePrivateDining();
  const [isEditing, setIsEditing] = useState(false);
  const { eclubOption, isContactDetailsSubmitted, isContactDetailsValid } = model;
  // The summary can't show errors.
  if (!isEditing && isContactDetailsSubmitted && !isContactDetailsValid) setIsEditing(true);

  if (user.isLoggedIn && !isEditing) {
    return (
      <VStack space={5}>
        <LoggedInForm isEditable onPress={() => setIsEditing(true)} />
        <Company onChangeText={(name) => model.setCompany(name)} />
        <PDEclub />
      </VStack>
    );
  }
  return (
    <VStack space={5}>
      <ContactFields />
      <PDEclub />
      {eclubOption ? (
        <>
          <Divider bg="role.line" />
          <DOB />
        </>
      ) : null}
    </VStack>
  );
});
