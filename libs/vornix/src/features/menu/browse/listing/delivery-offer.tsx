import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { PickupDeliveryMessageModal } from "./pickup-delivery-message-modal";

/** A restaurant that also delivers says so once, while nothing else goes on at the menu. */
export const DeliveryOffer = observer(function DeliveryOffer() {
  const { network, user } = useStore();
  const menuList = useMenuList();
  const { loading, orderSettingsModel, orderTypeSelectionOptInModel: offer } = menuList;
  const isFocused = useIsFocusedHook();
  if (!isFocused || loading.menuList || network.isBusy || menuList.isCartShown) return null;
  const close = () => {
    const { restaurantNumber = "default" } = orderSettingsModel.currentRestaurant ?? {};
    offer.setKeyValueOrderTypeOptInMap(restaurantNumber, true);
    offer.setIsModalShown(false);
    if (menuList.isApp) user.analyticsModel.dispatchDeliveryModalSelection("close");
  };
  return <PickupDeliveryMessageModal isOpen={menuList.showTogoDeliveryModal} onClose={close} />;
});
