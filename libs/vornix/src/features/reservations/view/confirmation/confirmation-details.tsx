import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { bookedTime } from "../../booking/table-times";
import { useReservation } from "../../use-reservation";
import { DirectionsLink } from "../directions-link";
import { Fact } from "../fact";
import { shortDay } from "../table/short-day";

/** The card with the reservation's restaurant, date, time and party size. */
export const ConfirmationDetails = observer(function ConfirmationDetails({
  children,
}: {
  /** Rendered at the end of the card. */
  children?: ReactNode;
}) {
  const { reservationModel: model } = useReservation();
  const restaurant = model.restDetails;
  const { street1, street2, city, stateCode, zipCode } = restaurant?.contactDetail?.address ?? {};
  const region = [city, stateCode, String(zipCode ?? "").slice(0, 5)].filter(Boolean).join(", ");
  return (
    <VStack
      bg="reservationPopupBgColor"
      borderColor="reservationBorderColor"
      borderWidth={1}
      overflow="hidden"
      radiusValue={8}
      variant="borderRadiusValue"
    >
      <HStack alignItems="flex-start" justifyContent="space-between" p={4} space={3}>
        <VStack flex={1}>
          <Text variant="reservationConfirmationText">
            {t("reservation_text_location", "Location")}
          </Text>
          <Text variant="reservationConfirmationRestaurantName">{restaurant?.restaurantName}</Text>
          <Text variant="reservationConfirmationLocationAddress">{street1 || street2}</Text>
          <Text variant="reservationConfirmationLocationAddress">{region}</Text>
        </VStack>
        <DirectionsLink restaurant={restaurant} variant="reservationConfirmationDirectionsText" />
      </HStack>
      <HStack borderColor="reservationBorderColor" borderTopWidth={1} px={4} py={3} space={3}>
        <Fact label="Date" value={shortDay(model.reservationDateinTimestamp)} />
        <Fact label="Time" value={bookedTime(model)} />
        <Fact label="Party Size" value={`${model.noOfGuests} Guests`} />
      </HStack>
      {children}
    </VStack>
  );
});
