import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";

/** Applies the flags in the menu's URL once a restaurant is chosen. Call it in an observer. */
export function useQueryFlags(query = "") {
  const { user } = useStore();
  const menuList = useMenuList();
  const { restaurantNumber } = menuList;
  const flags = new URLSearchParams(query);
  const hidesOffer = flags.get("hideDeliveryModal") === "true";
  const wantsPickup = flags.get("switchToPickup") === "true";
  useEffect(() => {
    if (!hidesOffer || !restaurantNumber) return;
    menuList.orderTypeSelectionOptInModel.setKeyValueOrderTypeOptInMap(restaurantNumber, true);
  }, [hidesOffer, menuList, restaurantNumber]);
  useEffect(() => {
    const { orderTypeValue } = user.sessionDetails?.orderContext ?? {};
    if (!wantsPickup || !restaurantNumber || orderTypeValue !== ORDER_TYPES.TOGO_DELIVERY) return;
    inBackground(menuList.deliveryToPickupSwitch(false, restaurantNumber));
  }, [menuList, restaurantNumber, user, wantsPickup]);
}
