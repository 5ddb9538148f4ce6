import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** Says that the order is placed, and what to do on arrival. */
export const OrderPlacedConfirmation = () => (
  <VStack alignItems="center" bg="role.card" px={6} py={7} space={3}>
    <Center borderColor="primary.100" borderWidth={2} boxSize="64px" rounded="full">
      <BrandIcon fill="primary.100" height={32} iconName="tick" width={32} />
    </Center>
    <Text
      color="role.heading"
      variant="title"
      fontSize={24}
      lineHeight={7}
      role="heading"
      textAlign="center"
    >
      {t("dipo_confirmation_header_text")}
    </Text>
    <Text color="menuItemNameColor" lineHeight={5} textAlign="center">
      {t(
        "dipo_confirmation_sub_header_text",
        "When you arrive, let your server know you've ordered ahead.",
      )}
    </Text>
  </VStack>
);
