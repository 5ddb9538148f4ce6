import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { trackOrder } from "vornix/features/orders/tracking/tracking-page";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { VStack } from "vornix/ui/elements/stack";
import { ParkingDescriptionInput } from "./parking/parking-description-input";
import { ParkingSignageInput } from "./parking/parking-signage-input";
import { useCurbside } from "./use-check-in";
import { VehicleDetails } from "./vehicle/vehicle-details";

interface CheckInDataProps {
  onTrackOrder: (token?: string) => void;
}

/** The check-in's form: the parking spot and the vehicle. */
export const CheckInData = observer(function CheckInData({ onTrackOrder }: CheckInDataProps) {
  const { parkingSpotNumberVisible } = useCurbside().curbsideModel;
  return (
    <VStack flex={1} justifyContent="space-between" px={4} py={6} space={6}>
      <VStack space={6}>
        {parkingSpotNumberVisible ? <ParkingSignageInput /> : <ParkingDescriptionInput />}
        <VehicleDetails />
      </VStack>
      <BottomCTAs onTrackOrder={onTrackOrder} />
    </VStack>
  );
});

function BottomCTAs({ onTrackOrder }: CheckInDataProps) {
  const { platformUtil } = useStore();
  const curbside = useCurbside();
  const [isSending, setIsSending] = useState(false);
  const { tokenId } = curbside.curbsideModel;
  async function checkIn() {
    setIsSending(true);
    await curbside.checkin();
    setIsSending(false);
  }
  return (
    <VStack space={3}>
      <Button
        accessibilityLabel="CHECK IN"
        bg="secondary.300"
        minHeight="52px"
        onPress={() => {
          if (!isSending) inBackground(checkIn());
        }}
      >
        {isSending ? <Spinner color="white" /> : "CHECK IN"}
      </Button>
      <Button
        _text={{ color: "secondary.300" }}
        bg="transparent"
        borderColor="secondary.300"
        borderWidth={1}
        minHeight="52px"
        onPress={() => trackOrder(platformUtil, tokenId, () => onTrackOrder(tokenId))}
      >
        TRACK YOUR ORDER
      </Button>
    </VStack>
  );
}
