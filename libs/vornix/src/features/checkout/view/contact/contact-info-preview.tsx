import { observer } from "mobx-react-lite";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";

interface ContactInfoPreviewProps {
  setShowForm: (isShown: boolean) => void;
}

/** The known contact details of a signed-in guest, with a button to edit them. */
export const ContactInfoPreview = observer(function ContactInfoPreview({
  setShowForm,
}: ContactInfoPreviewProps) {
  const { fName, lName, emailId, phoneNumber, phoneNumberVisible } = useCheckout().contactInfoModel;
  return (
    <VStack space={1}>
      <HStack alignItems="center" justifyContent="space-between" space={3}>
        <Text color="role.text" flexShrink={1} fontSize={16} fontWeight={500} lineHeight={22}>
          {`${fName} ${lName}`}
        </Text>
        <Pressable
          accessibilityLabel="Edit Contact Details"
          onPress={() => setShowForm(true)}
          role="button"
          {...extraTouchArea(14)}
        >
          <Text color="secondary.300" fontSize={14} underline>
            Edit
          </Text>
        </Pressable>
      </HStack>
      <Text {...line}>{emailId}</Text>
      {phoneNumberVisible && <Text {...line}>{phoneNumber}</Text>}
    </VStack>
  );
});

const line = { color: "role.body", fontSize: 14, lineHeight: 20 } as const;
