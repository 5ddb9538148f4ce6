import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { useDelayedFlag } from "vornix/widgets/hooks/use-delayed-flag";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { PickupDeliveryMessageModal } from "./pickup-delivery-message-modal";

/**
 * True while the cart is open, or while the guest adds or edits a dish or sees that one was added.
 */
const isOrdering = ({ cartModel, isCartShown, menuListModel }: MenuList) =>
  isCartShown ||
  menuListModel.currentAddToCartLoadingItemID ||
  menuListModel.showQuickAddMenuCustomizationModal ||
  cartModel.showEditMenuCustomizationModal ||
  cartModel.isItemAddedToCartMessageVisible;

/**
 * A dialog that announces once that the restaurant also delivers. It opens only after the menu has
 * been idle for a moment, so that no press meant for something else hits it. Later requests don't
 * close it.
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
