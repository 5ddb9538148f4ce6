import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { useWaitlist } from "../../use-waitlist";
import { phoneText } from "./phone-text";

/** The contact data of a signed-in guest, with a button to edit it. */
export const ContactSummary = observer(function ContactSummary({ onEdit }: { onEdit: () => void }) {
  const { firstName, lastName, email, phoneNumber } = useWaitlist().joinWaitlistModel;
  return (
    <HStack
      alignItems="flex-start"
      borderColor="role.line"
      borderWidth={1}
      justifyContent="space-between"
      p={4}
      radiusValue={8}
      space={3}
      variant="borderRadiusValue"
    >
      <VStack flexShrink={1}>
        <Text variant="joinWaitlist_Form_Filled_Name">{`${firstName} ${lastName}`}</Text>
        <Text variant="joinWaitlist_Form_Filled_Email">{email}</Text>
        <Text variant="joinWaitlist_Form_Filled_PhoneNumber">{phoneText(phoneNumber)}</Text>
      </VStack>
      <Pressable
        accessibilityLabel="Edit Contact Details"
        onPress={() => onEdit()}
        role="button"
        {...extraTouchArea(14)}
      >
        <Text variant="joinWaitlist_Form_Filled_Status">
          {t("text.joinwaitlist.form.edit", "EDIT")}
        </Text>
      </Pressable>
    </HStack>
  );
});
