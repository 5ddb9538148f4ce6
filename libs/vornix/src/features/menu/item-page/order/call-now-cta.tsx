import { observer } from "mobx-react-lite";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";

/** Whether the restaurant takes orders only by phone. */
export const takesOrdersByPhone = (restaurant: RestaurantDetails | null) =>
  restaurant?.features?.onlineTogoEnabled === false && Boolean(phoneOf(restaurant));

const phoneOf = (restaurant: RestaurantDetails | null) =>
  restaurant?.contactDetail?.phoneDetail?.[0]?.phoneNumber;

/** Asks the guest to call the restaurant, if it takes orders only by phone. */
export const CallNowCta = observer(function CallNowCta() {
  const { platformUtil } = useStore();
  const { currentRestaurant } = useMenuList().orderSettingsModel;
  const { bottom } = useInsets();
  if (!takesOrdersByPhone(currentRestaurant)) return null;
  return (
    <HStack
      alignItems="center"
      justifyContent="center"
      pb={`${bottom || 5}px`}
      px={4}
      space={4}
      width="100%"
    >
      <Text color="primary.100" flexShrink={1} maxWidth="68%">
        {t(
          "text.location_search_restaurant_togo_off",
          "Please call the restaurant to place an order.",
        )}
      </Text>
      <Button onPress={() => platformUtil.openLink(`tel:${phoneOf(currentRestaurant)}`)}>
        <Text color="homeScreenOrderNowButtonTextColor">Call Now</Text>
      </Button>
    </HStack>
  );
});
