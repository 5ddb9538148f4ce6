import { observer } from "mobx-react-lite";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useDineInOrder } from "../use-dine-in-order";
import { SectionTitle } from "./section-title";

/** The guest's name, e-mail address and phone number. */
export const ContactSummary = observer(function ContactSummary() {
  const { userFullName, userEmail, userPhoneNumber } = useDineInOrder().dineInConfirmationModel;
  const rows = [
    ["user", userFullName],
    ["mail", userEmail],
    ["phone", userPhoneNumber],
  ] as const;
  return (
    <VStack space={3}>
      <SectionTitle title="Contact Details" />
      {rows.map(([iconName, text]) => (
        <HStack key={iconName} alignItems="center" space={3}>
          <BrandIcon fill="primary.100" height={20} iconName={iconName} width={20} />
          <Text color="role.text" flexShrink={1}>
            {text}
          </Text>
        </HStack>
      ))}
    </VStack>
  );
});
