import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { OrderConfirmationModel } from "../../order-confirmation-model";
import { Fact, FactValue } from "../fact";
import { PhoneLink } from "../phone-link";
import { FactsCard } from "./facts-card";

const address = { color: "pickupRestaurantAddress", fontWeight: 300 } as const;

/** Where and when catering is delivered, and for how many. */
export const AddressAndTimeDelivery = (props: OrderConfirmationModel["deliveryAddress"]) => (
  <FactsCard>
    <HStack space={3}>
      <Fact
        flex={2}
        iconName="order-confirmation-card-clock"
        title={t("label.delivery_date_time")}
        titleVariant="confirmationDeliveryDateTimeTitle"
      >
        <FactValue>{props.deliveryTime}</FactValue>
      </Fact>
      <Fact
        flex={1}
        iconName="order-confirmation-users-more"
        title={t("label.no_of_guests")}
        titleVariant="confirmationDeliveryGuestsTitle"
      >
        <FactValue>{String(props.noOfGuests ?? "")}</FactValue>
      </Fact>
    </HStack>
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
  </FactsCard>
);
