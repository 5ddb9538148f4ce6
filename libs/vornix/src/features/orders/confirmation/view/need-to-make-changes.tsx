import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { CardLayout } from "./card-layout";
import { CardTitle } from "./card-title";
import { PhoneLink } from "./phone-link";

/** A card about changes to the order, with the restaurant's phone number. */
export const NeedToMakeChanges = (props: { restaurantPhoneNumber?: string }) => (
  <CardLayout p={4} space={2}>
    <CardTitle variant="confirmationChangesHeader">
      {t("text.orderconf.needtomakechanges.title")}
    </CardTitle>
    <HStack alignItems="center" flexWrap="wrap" gap={1}>
      <Text variant="confirmationChangesText">{t("text.orderconf.needtomakechanges.copy")}</Text>
      <PhoneLink phoneNumber={props.restaurantPhoneNumber} variant="confirmationChangesPhone" />
    </HStack>
  </CardLayout>
);
