import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { openRestaurantChoice } from "vornix/features/restaurants/order-settings/view/open-restaurant-choice";
import { PlatformType } from "vornix/foundation/platform-type";
import { DetailsTile } from "./details-tile";

export interface OnPage {
  /** Ignored. The group's own pages may pass it. */
  navigation?: unknown;
}

/** The restaurant that prepares the order. Pressing it opens the choice of another one. */
export const Restaurant = observer<OnPage>(function Restaurant() {
  const { menuList, platformUtil } = useStore();
  const { restaurantName } = useCheckout().locationModel.location;
  const choose = () => {
    if (platformUtil.PLATFORM_TYPE === PlatformType.APP) {
      openRestaurantChoice(platformUtil, menuList?.orderSettingsModel.currentRestaurant ?? null);
    } else platformUtil.redirectToURL("/locations/location-search?fromCheckout=true");
  };
  return (
    <DetailsTile
      iconName="location-pin-outline-checkout"
      onPress={choose}
      title="Ordering From"
      value={restaurantName}
    />
  );
});
