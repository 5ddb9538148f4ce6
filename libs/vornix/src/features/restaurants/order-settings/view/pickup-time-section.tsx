import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { useStore } from "vornix/core/use-store";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { isAsapChosen } from "../asap-choices";
import { Asap } from "./asap";
import type { OrderSettingsProps } from "./order-settings";
import { saveChosenTime } from "./save-time";
import { Scheduled, type ScheduledProps } from "./scheduled";
import { chooseShown } from "./shown-slot";

export interface PickupTimeSectionProps
  extends Pick<ScheduledProps, "selectedTime" | "setSelectedTime">,
    Pick<OrderSettingsProps, "fromHeader" | "onClose"> {
  /** The form for the day and the time. */
  TimeForm?: ComponentType<ScheduledProps>;
}

/** The pickup time, with the button that saves it. */
export const PickupTimeSection = observer(function PickupTimeSection(
  props: PickupTimeSectionProps,
) {
  const { selectedTime, setSelectedTime, fromHeader = false, onClose } = props;
  const { TimeForm = Scheduled } = props;
  const { common } = useStore();
  const menuList = useMenuList();
  const { orderSettingsModel, timeModel } = menuList;
  const isAsap = isAsapChosen(timeModel);

  function confirm() {
    chooseShown(timeModel, selectedTime, isAsap);
    if (fromHeader && common.orderID) {
      inBackground(saveForOrder(menuList));
      onClose();
    } else {
      if (orderSettingsModel.confirmTimeLocationLoader) return;
      inBackground(menuList.onLocationTimeConfirm(fromHeader));
      if (fromHeader) onClose();
    }
    menuList.locationTimeExplicitlySelected = true;
    setSelectedTime(null);
  }
  return isAsap ? (
    <Asap asapTime={timeModel.asapTextForModalOption} confirmButtonAction={confirm} />
  ) : (
    <TimeForm
      confirmButtonAction={confirm}
      selectedTime={selectedTime}
      setSelectedTime={setSelectedTime}
    />
  );
});

const { CATERING_DELIVERY, TOGO_PICKUP } = ORDER_TYPES;

/** Saves the settings. The tab for catering doesn't change the order's type. */
async function saveForOrder(menuList: MenuList) {
  const { menuListModel, orderSettingsModel: settings } = menuList;
  const { orderType } = menuListModel;
  if (orderType === CATERING_DELIVERY && settings.currentOrderType === TOGO_PICKUP) {
    await menuList.deliveryToPickupSwitch();
    return;
  }
  if (settings.currentOrderType === CATERING_DELIVERY) settings.currentOrderType = orderType;
  await saveChosenTime(menuList);
}
