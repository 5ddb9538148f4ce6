import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BulletPoints } from "./bullet-points";
import { ConfirmButton } from "./confirm-button";

const key = "order_selection_modal.togo_delivery";

/** Asks whether to change the order to a delivery. */
export const DeliverySwitchSection = ({
  onDeliveryConfirmPress,
}: {
  onDeliveryConfirmPress: () => void;
}) => (
  <VStack space={3}>
    <Text fontSize={18} variant="title">
      {t(`${key}.header`, "Change to To Go Delivery?")}
    </Text>
    <BulletPoints
      points={[
        t(`${key}.text1`, "Changing to To Go Delivery may update your order date and time"),
        t(`${key}.text2`, "To Go Delivery orders limited to $350"),
        t(`${key}.text3`, "To Go Delivery is only available for ASAP orders"),
      ]}
    />
    <Text color="togoDeliveryOrderSelectionModalText4Color" variant="orderTypeSectionPointText">
      {t(`${key}.text4`, "Continue to check if delivery is available in your area")}
    </Text>
    <ConfirmButton mt={2} onPress={() => onDeliveryConfirmPress()} />
  </VStack>
);
