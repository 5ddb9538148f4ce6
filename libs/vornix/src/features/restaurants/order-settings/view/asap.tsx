import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { ConfirmButton } from "./confirm-button";

interface AsapProps {
  /** A text such as "ASAP (25 min) after checkout". */
  asapTime: string;
  confirmButtonAction: () => void;
}

/** The time settings of an ASAP order. */
export const Asap = ({ asapTime, confirmButtonAction }: AsapProps) => (
  <VStack alignItems="stretch" space={3}>
    <BrandIcon alignSelf="center" height={72} iconName="delivery-asap-bag" width={72} />
    <Text color="role.text" fontSize="md" fontWeight={500} textAlign="center">
      {asapTime}
    </Text>
    <Text color="capacityInfoText" fontSize="xs" textAlign="center">
      {t("text.capacity_text_pickup_times")}
    </Text>
    <ConfirmButton
      onPress={() => confirmButtonAction()}
      radiusValue={6}
      variant="borderRadiusValue"
    />
  </VStack>
);
