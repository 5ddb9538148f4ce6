import { observer } from "mobx-react-lite";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { PreferredLocationPicker } from "vornix/features/restaurants/web/preferred-location-picker";
import { inBackground } from "vornix/foundation/guards/in-background";

interface AccountPickerProps {
  /** True in the dialog of a new account, which saves the restaurant with the other details. */
  isForNewAccount?: boolean;
}

/** Lets the guest choose their preferred restaurant. */
export const AccountPicker = observer(function AccountPicker(props: AccountPickerProps) {
  const { isForNewAccount = false } = props;
  const { menuList, user } = useStore();
  const { signUpModel, userProfileModel: model } = user;
  const isNew = model.showPreferredLocationSelectionAfterCreateAccount;
  if (!menuList || isNew !== isForNewAccount) return null;
  function choose(restaurant: ListedRestaurant) {
    if (!isNew) return inBackground(user.updatePrefferedLocation(restaurant.restaurantNumber));
    signUpModel.setPreferredLocationDetails(restaurant);
    model.isChangeLocationModalOpen = false;
  }
  return <PreferredLocationPicker onSelectLocation={choose} />;
});
