import type { ListedRestaurant, RestaurantDetails } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { addressLines } from "vornix/features/restaurants/search/card/restaurant-address";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { DeliveryCard } from "./delivery-card";

interface NearbyRestaurantProps {
  restaurant: ListedRestaurant | RestaurantDetails;
  isLoading: boolean;
  onOrderPickup: () => void;
}

/** The card of a restaurant, with a button for ordering pickup there. */
export function NearbyRestaurant({ restaurant, isLoading, onOrderPickup }: NearbyRestaurantProps) {
  const { platformUtil } = useStore();
  const { restaurantName = "", mapBoxDistance: miles, phoneNumber } = restaurant;
  return (
    <DeliveryCard
      heading={restaurantName}
      link={
        miles ? (
          <Text color="togoDeliveryTextGrey" fontSize={14}>
            {`${String(miles) === "-1" ? "<1" : miles} miles`}
          </Text>
        ) : null
      }
    >
      {phoneNumber ? (
        <Pressable
          accessibilityLabel={`Call ${restaurantName}`}
          alignSelf="flex-start"
          onPress={() => void platformUtil.openLink(`tel:${phoneNumber}`)}
          {...extraTouchArea(12)}
        >
          <Text color="secondary.300" fontSize={14}>
            {phoneNumber}
          </Text>
        </Pressable>
      ) : null}
      <Text variant="deliveryAddressText">{addressLines(restaurant).join("\n")}</Text>
      <Button
        _text={{ color: "white" }}
        accessibilityLabel={`Order Pickup at ${restaurantName}`}
        mt={3}
        onPress={onOrderPickup}
      >
        {isLoading ? <Spinner color="white" size="sm" /> : "Order Pickup"}
      </Button>
    </DeliveryCard>
  );
}
