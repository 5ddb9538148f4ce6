import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BulletPoints } from "../view/bullet-points";
import { pickupTexts } from "./pickup-texts";

/** What it means to fetch an order that was to be delivered. */
export function ConfirmePickupText() {
  const { heading, points } = pickupTexts();
  return (
    <VStack p={4} space={3}>
      <Text fontWeight={500}>{heading}</Text>
      <BulletPoints points={points} />
      <Text color="pickupConfirmationTextColor" fontWeight={500}>
        {t(
          "label.OrderSetting.PickupConfirmationModal.confirmtext",
          "Would you like to continue with pickup?",
        )}
      </Text>
    </VStack>
  );
}
