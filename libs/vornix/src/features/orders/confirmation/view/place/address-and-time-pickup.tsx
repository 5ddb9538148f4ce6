/*
 * Shows at which restaurant and when an order is to be picked up. It keeps no state and takes
 * ready-made strings; MapLink and PhoneLink turn the address and the phone number into links where
 * that is possible.
 */
import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { Fact, FactValue } from "../fact";
import { PhoneLink } from "../phone-link";
import { FactsCard } from "./facts-card";
import { MapLink } from "./map-link";

interface AddressAndTimePickupProps {
  /**
   * Used only for the link to the map. The visible lines come from `pickupRestaurantAddress` and
   * `addressLineTwo`, so all three must describe the same restaurant.
   */
  address?: RestaurantAddress;
  /**
   * Serves twice: as the heading of the address and as the name that MapLink passes on for the
   * directions.
   */
  pickupRestaurant?: string;
  pickupRestaurantAddress?: string;
  addressLineTwo?: string;
  /**
   * PhoneLink leaves out the number if this is missing or empty.
   */
  pickupRestaurantPhone?: string;
  /**
   * Shown unchanged, so the caller has to format it.
   */
  pickupOrderDateAndTime?: string;
}

/**
 * The look shared by both address lines. It is spread before `variant`, and `mb: 0` keeps the two
 * lines close together as one address.
 */
const light = { color: "pickupRestaurantAddress", fontWeight: 300, mb: 0 } as const;

/** The restaurant's address and the pickup time. */
export const AddressAndTimePickup = (props: AddressAndTimePickupProps) => (
  <FactsCard>
    <Fact
      iconName="order-confirmation-card-location"
      title={t("label.pickup_restaurant")}
      titleVariant="confirmationPickupRestNameTitle"
    >
      <FactValue variant="confirmationPickupRestName">{props.pickupRestaurant}</FactValue>
      <MapLink address={props.address} name={props.pickupRestaurant}>
        <Text {...light} variant="confirmationPickupResAdd1">
          {props.pickupRestaurantAddress}
        </Text>
        <Text {...light} variant="confirmationPickupResAdd2">
          {props.addressLineTwo}
        </Text>
      </MapLink>
      <PhoneLink
        phoneNumber={props.pickupRestaurantPhone}
        variant="orderConfirmationMobileNumberText"
      />
    </Fact>
    <Fact
      iconName="order-confirmation-card-clock"
      title={t("label.pickup_date_time")}
      titleVariant="confirmationPickupDateTimeTitle"
    >
      <FactValue variant="confirmationPickupDateTimeValue">
        {props.pickupOrderDateAndTime}
      </FactValue>
    </Fact>
  </FactsCard>
);
