import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { PreferredLocationPicker } from "vornix/features/restaurants/web/preferred-location-picker";
import { inBackground } from "vornix/foundation/guards/in-background";

/** Chooses the restaurant that the guest likes best. A new account saves it with all else. */
export function AccountPicker() {
  const { user } = useStore();
  const { signUpModel, userProfileModel: model } = user;
  function choose(restaurant: ListedRestaurant) {
    if (!model.showPreferredLocationSelectionAfterCreateAccount) {
      return inBackground(user.updatePrefferedLocation(restaurant.restaurantNumber));
    }
    signUpModel.setPreferredLocationDetails(restaurant);
    model.isChangeLocationModalOpen = false;
  }
  return <PreferredLocationPicker onSelectLocation={choose} />;
}
