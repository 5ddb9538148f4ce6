import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { displayDateDIPO } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";

const { CATERING_DELIVERY, ORDER_AHEAD, TOGO_DELIVERY } = ORDER_TYPES;

function labelOf(orderType: number | undefined) {
  if (orderType === CATERING_DELIVERY) return "Catering Delivery";
  if (orderType === TOGO_DELIVERY) return "Togo-Delivery";
  return orderType === ORDER_AHEAD ? t("label.dipo.order_type", "Dine-In Pre-Order") : "Pickup";
}

/**
 * Returns the texts and press handlers of the order settings bars. The caller must be an observer.
 */
export function useOrderLine(showDateTime: boolean) {
  const { dineInOrder, user } = useStore();
  const menuList = useMenuList();
  const { orderSettingsModel: settings, timeModel } = menuList;
  const orderType = user.sessionDetails?.orderContext?.orderTypeValue;
  const isReadOnly = settings.isOrderSettingsReadOnly;
  const isCatered = orderType === CATERING_DELIVERY;
  const changePlace = () => {
    if (!isCatered) inBackground(menuList.openLocationSearchModal());
    user.analyticsModel.dispatchUserChangeLocationEvent();
  };
  const changeTime = () => {
    settings.showTimeSidebar = true;
  };
  /** Asks whether to change the dine-in order to a pickup. */
  const leaveTable = () => dineInOrder?.dineInOrderModel.setSwitchFromDineInMessageVisibility(true);
  return {
    isDelivered: orderType === TOGO_DELIVERY,
    isReadOnly,
    typeLabel: labelOf(orderType),
    placeCaption: isCatered ? "Deliver to" : "Ordering From",
    place:
      settings.deliveryOrPickupLocationName || (menuList.hasRestaurant ? "" : "Select location"),
    /** The page that changes the address of a catering delivery. */
    placePath: isCatered ? "/delivery/catering-delivery-address?edit=true" : undefined,
    time: settings.isDineInEnabled ? displayDateDIPO() : (timeModel.displayDate ?? ""),
    hasTimeCell: (showDateTime || settings.alwaysShowOrderType) && orderType !== TOGO_DELIVERY,
    hasTypeRow: settings.isCateringDeliveryAvailable || settings.isDineInEnabled,
    // Without a press handler, a setting is plain text.
    changePlace: isReadOnly ? undefined : changePlace,
    changeTime: isReadOnly ? undefined : changeTime,
    changeType: isReadOnly ? leaveTable : changeTime,
  };
}

export type OrderLine = ReturnType<typeof useOrderLine>;
