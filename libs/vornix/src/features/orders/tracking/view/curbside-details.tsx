import { vehicleTypeLabel } from "vornix/features/checkout/view/pickup-method/vehicle-options";
import { VehicleSVG } from "vornix/features/orders/vehicle/view/vehicle-svg";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { OrderStatusModel } from "../order-status-model";

interface CurbsideDetailsProps extends NonNullable<OrderStatusModel["vehicleInformation"]> {
  parkingSpotNumber?: string;
}

const Separator = ({ height }: { height: string }) => (
  <Box bg="themeSectionSeparator" height={height} width="1px" />
);

/** The guest's vehicle and its parking spot. */
export const CurbsideDetails = (props: CurbsideDetailsProps) => (
  <VStack space={3}>
    <Text mb={0} role="heading" variant="orderStatusDeatilsTitle">
      Curbside details
    </Text>
    <HStack alignItems="center" space={4}>
      <HStack alignItems="center" flexGrow={1} space={3}>
        <VehicleSVG color={props.vehicleColor} type={props.vehicleType} />
        <Fact name="Vehicle Details">
          <HStack alignItems="center" space={2}>
            <Text variant="otCurbsideVehicleDetails">{props.vehicleColor}</Text>
            <Separator height="12px" />
            <Text variant="otCurbsideVehicleDetails">{vehicleTypeLabel(props.vehicleType)}</Text>
          </HStack>
        </Fact>
      </HStack>
      {props.parkingSpotNumber ? (
        <>
          <Separator height="36px" />
          <Fact name="Parking Spot number">
            <Text variant="otCurbsideVehicleDetails">{props.parkingSpotNumber}</Text>
          </Fact>
        </>
      ) : null}
    </HStack>
  </VStack>
);

const Fact = ({ name, children }: { name: string; children: React.ReactNode }) => (
  <VStack flexShrink={1} space={1}>
    <Text lineHeight={4} mb={0} variant="otCurbsideVehicleDetailsTitle">
      {name}
    </Text>
    {children}
  </VStack>
);
