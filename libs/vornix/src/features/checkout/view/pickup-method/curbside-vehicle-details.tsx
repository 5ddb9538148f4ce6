import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { PickupMethod } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { FieldError } from "../field-error";
import { question } from "../text-styles";
import { CurbsidePhone } from "./curbside-phone";
import { type ColorSelectorProps, VehicleColorMenuComp } from "./vehicle-color-menu";
import { VehicleTypeMenuComp } from "./vehicle-type-menu";

/** The fields for curbside pickup, or a note for guests who pick the order up inside. */
export const CurbsideVehicleDetails = observer(function CurbsideVehicleDetails() {
  const { pickupInfoModel: info, pickupMethodModel } = useCheckout();
  // Kept here, so that switching to the other pickup method and back doesn't reset it.
  const [showColorSelector, setShowColorSelector] = useState<boolean | null>(false);
  const isAtCar = pickupMethodModel.pickupMethod === PickupMethod.LOTSIDE;
  if (info.lotSidePickupAvailable && isAtCar) {
    return <Vehicle {...{ showColorSelector, setShowColorSelector }} />;
  }
  if (!info.inRestaurantPickupAvailable || isAtCar) return null;
  return (
    <Text color="role.body" variant="mobileOrderDetailsStatic">
      {t("text.inrest_available_disclaimer")}
    </Text>
  );
});

function Vehicle(selector: ColorSelectorProps) {
  return (
    <VStack space={5}>
      <VStack ref={useScrollTarget("vehicle")} space={2}>
        <Text {...question}>{t("text.curbside_vehicle")}</Text>
        <HStack space={2}>
          <Box flex={1}>
            <VehicleTypeMenuComp {...selector} />
          </Box>
          <Box flex={1}>
            <VehicleColorMenuComp {...selector} />
          </Box>
        </HStack>
        <VehicleErrors />
      </VStack>
      <CurbsidePhone />
    </VStack>
  );
}

const VehicleErrors = observer(function VehicleErrors() {
  const { errors } = useCheckout().pickupInfoModel;
  const { isSubmitted } = useStore().common.accordionModel.model.orderAndPickupStep;
  if (!isSubmitted || (!errors.vehicleType && !errors.vehicleColor)) return null;
  return (
    <HStack space={2}>
      <Box flex={1}>
        <FieldError>{errors.vehicleType}</FieldError>
      </Box>
      <Box flex={1}>
        <FieldError>{errors.vehicleColor}</FieldError>
      </Box>
    </HStack>
  );
});
