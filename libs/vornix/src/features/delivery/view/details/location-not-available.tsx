import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { ListedRestaurant, RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { useLoadMore } from "vornix/widgets/hooks/use-load-more";
import { ScrollContainerWithTexture } from "../scroll-container-with-texture";
import { useDelivery } from "../use-delivery";
import { AddressCard } from "./address-card";
import { AlertMessage } from "./alert-message";
import { NearbyRestaurant } from "./nearby-restaurant";

type Choices = readonly (ListedRestaurant | RestaurantDetails)[];

/** Returns the nearby restaurants, or if there are none, the order's restaurant. */
function choicesOf({ menuList }: Root, nearby: Choices): Choices {
  const current = menuList?.orderSettingsModel.currentRestaurant;
  return nearby.length || !current ? nearby : [current];
}

/** Says that the order can't be delivered to the address, and offers pickup. */
export const LocationNotAvailable = observer(function LocationNotAvailable() {
  const root = useStore();
  const delivery = useDelivery();
  const brand = useBrandName();
  const { bottom } = useInsets();
  const nearby = delivery.deliveryModel.nearbyRestaurants ?? [];
  const restaurants = choicesOf(root, nearby);
  const { list, showLoadMore, loadMore } = useLoadMore(restaurants);
  const [chosen, setChosen] = useState<string>();

  function orderPickup({ atgRestaurantId, restaurantNumber }: (typeof restaurants)[number]) {
    if (delivery.isDeliveryLoading) return;
    setChosen(atgRestaurantId);
    const hasRestaurant = Boolean(root.user.sessionDetails?.restaurantDetails?.restaurantNumber);
    if (delivery.orderId && hasRestaurant) void delivery.deliveryToPickupSwitch(restaurantNumber);
    else void delivery.selectRestaurant(restaurantNumber);
  }
  return (
    <ScrollContainerWithTexture>
      <VStack p={4} pb={`${bottom + 16}px`} pt={6} space={4}>
        <Text color="role.heading" isTogo role="heading" variant="deliveryDetailsTitle">
          {"Delivery Details"}
        </Text>
        <AddressCard />
        <AlertMessage
          alertMessage={`Sorry, we don’t currently offer delivery to your location. Please select a nearby ${brand} for pickup.`}
          show
        />
        <Text color="role.heading" fontSize={16} fontWeight={600} role="heading">
          {`${nearby.length} Nearby ${nearby.length === 1 ? "Restaurant" : "Restaurants"} for Pickup`}
        </Text>
        <HStack flexWrap="wrap" justifyContent="space-between">
          {list.map((restaurant) => (
            <Box key={restaurant.atgRestaurantId} pb={3} width={{ base: "100%", md: "49%" }}>
              <NearbyRestaurant
                isLoading={delivery.isDeliveryLoading && chosen === restaurant.atgRestaurantId}
                onOrderPickup={() => orderPickup(restaurant)}
                restaurant={restaurant}
              />
            </Box>
          ))}
        </HStack>
        {showLoadMore && (
          <Button _text={{ color: "white" }} onPress={() => loadMore(restaurants.length - 1)}>
            Show More
          </Button>
        )}
      </VStack>
    </ScrollContainerWithTexture>
  );
});
