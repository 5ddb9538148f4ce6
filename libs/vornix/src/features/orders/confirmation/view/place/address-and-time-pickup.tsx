import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { Fact, FactValue } from "../fact";
import { PhoneLink } from "../phone-link";
import { FactsCard } from "./facts-card";

interface AddressAndTimePickupProps {
  pickupRestaurant?: string;
  pickupRestaurantAddress?: string;
  addressLineTwo?: string;
  pickupRestaurantPhone?: string;
  pickupOrderDateAndTime?: string;
}

const address = { color: "pickupRestaurantAddress", fontWeight: 300, mb: 0 } as const;

/** Where and when the guest fetches the order. */
export const AddressAndTimePickup = (props: AddressAndTimePickupProps) => (
  <FactsCard>
    <Fact
      iconName="order-confirmation-card-location"
      title={t("label.pickup_restaurant")}
      titleVariant="confirmationPickupRestNameTitle"
    >
      <FactValue variant="confirmationPickupRestName">{props.pickupRestaurant}</FactValue>
      <Text {...address} variant="confirmationPickupResAdd1">
        {props.pickupRestaurantAddress}
      </Text>
      <Text {...address} variant="confirmationPickupResAdd2">
        {props.addressLineTwo}
      </Text>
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
