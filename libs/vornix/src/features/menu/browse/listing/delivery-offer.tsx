import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { useDelayedFlag } from "vornix/widgets/hooks/use-delayed-flag";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { PickupDeliveryMessageModal } from "./pickup-delivery-message-modal";

const isOrdering = ({
  cartModel,
  isCartShown,
  menuListModel,
  orderSettingsModel,
  searchModel,
}: MenuList) =>
  isCartShown ||
  orderSettingsModel.showRestaurantSearchModal ||
  searchModel.showSearchModal ||
  menuListModel.currentAddToCartLoadingItemID ||
  menuListModel.showQuickAddMenuCustomizationModal ||
  cartModel.showEditMenuCustomizationModal ||
  cartModel.isItemAddedToCartMessageVisible;

/**
 * The dialog that offers delivery. It waits for a quiet moment, so that it doesn't catch a press
 * meant for the menu.
 */
export const DeliveryOffer = observer(function DeliveryOffer() {
  const { network, user } = useStore();
  const menuList = useMenuList();
  const { loading, orderSettingsModel, orderTypeSelectionOptInModel: offer } = menuList;
  const isFocused = useIsFocusedHook();
  const [wasOpen, setWasOpen] = useState(false);
  const isFree = isFocused && !isOrdering(menuList);
  const isSettled = useDelayedFlag(isFree);
  const isQuiet = !loading.menuList && !network.isBusy && network.pendingRequests === 0;
  const isOpen = menuList.showTogoDeliveryModal && isFree && (wasOpen || (isSettled && isQuiet));
  if (isOpen !== wasOpen) setWasOpen(isOpen);
  const close = () => {
    const { restaurantNumber = "default" } = orderSettingsModel.currentRestaurant ?? {};
    offer.setKeyValueOrderTypeOptInMap(restaurantNumber, true);
    offer.setIsModalShown(false);
    if (menuList.isApp) user.analyticsModel.dispatchDeliveryModalSelection("close");
  };
  return <PickupDeliveryMessageModal isOpen={isOpen} onClose={close} />;
});
