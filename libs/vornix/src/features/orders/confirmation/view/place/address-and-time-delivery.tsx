/*
 * Presents where and when a catering order is delivered, for how many guests and from which
 * restaurant. The facts about time and guests are built once as elements and then placed according
 * to the window's width: together in the first row if it is narrow, as the last two facts if it is
 * wide. FactsCard arranges the result.
 */
import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import type { OrderConfirmationModel } from "../../order-confirmation-model";
import { Fact, FactValue } from "../fact";
import { PhoneLink } from "../phone-link";
import { FactsCard } from "./facts-card";

/**
 * Spread into both address lines so that they look alike. `as const` keeps the literal types,
 * which a plain object would widen to string and number.
 */
const address = { color: "pickupRestaurantAddress", fontWeight: 300 } as const;

/** The place and the time of a catering delivery. */
export function AddressAndTimeDelivery(props: OrderConfirmationModel["deliveryAddress"]) {
  const isNarrow = useIsNarrow();
  // In the narrow row this has flex 2 and the guests have flex 1, so the time gets about two
  // thirds of the width.
  const time = (
    <Fact
      flex={isNarrow ? 2 : undefined}
      iconName="order-confirmation-card-clock"
      title={t("label.delivery_date_time")}
      titleVariant="confirmationDeliveryDateTimeTitle"
    >
      <FactValue>{props.deliveryTime}</FactValue>
    </Fact>
  );
  // A missing number of guests becomes an empty string, not the word "undefined" or "null". The
  // `??` keeps a 0, which is shown as "0".
  const guests = (
    <Fact
      flex={isNarrow ? 1 : undefined}
      iconName="order-confirmation-users-more"
      title={t("label.no_of_guests")}
      titleVariant="confirmationDeliveryGuestsTitle"
    >
      <FactValue>{String(props.noOfGuests ?? "")}</FactValue>
    </Fact>
  );
  // The conditions that are false leave no gaps, since FactsCard drops such children. It gets
  // three children in narrow windows, where time and guests count as one, and four in wide ones.
  return (
    <FactsCard>
      {isNarrow && (
        <HStack space={3}>
          {time}
          {guests}
        </HStack>
      )}
      <Fact
        iconName="order-confirmation-card-location"
        title={t("label.delivery_address")}
        titleVariant="confirmationDeliveryAddressTitle"
      >
        <FactValue variant="confirmationPickupRestName">{props.shippingAddressName}</FactValue>
        {props.shippingAddress ? <Text {...address}>{props.shippingAddress}</Text> : null}
        <Text {...address}>{props.shippingAddressLineTwo}</Text>
        <PhoneLink phoneNumber={props.phoneNumber} variant="orderConfirmationMobileNumberText" />
      </Fact>
      <Fact
        iconName="order-confirmation-place"
        title={t("label.delivery_restaurant")}
        titleVariant="confirmationDeliveryRestaurantTitle"
      >
        <FactValue>{props.deliveryRestaurantName}</FactValue>
      </Fact>
      {!isNarrow && time}
      {!isNarrow && guests}
    </FactsCard>
  );
}
