import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BulletPoints } from "../view/bullet-points";
import { pickupTexts } from "./pickup-texts";

/** Explains what happens when a delivery order becomes a pickup. */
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
