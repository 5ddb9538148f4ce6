import moment from "moment";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { DialogDescription } from "../dialog";
import { FETCH_TIME_TYPE } from "../fetch-time-type";
import type { MenuList } from "../menu-list";
import { showTimeChange } from "./fetch-times";
import { setOrderTime } from "./set-time";

/** Shows the times of a day to choose from. The order keeps its own time. */
export function offerDay(store: MenuList, day: ClockTime) {
  store.timeModel.choice.lookAt(day);
  return store.fetchTimes(day, FETCH_TIME_TYPE.USER_ACTION);
}

/** Shows tomorrow's times. Resolves with a function that shows the formerly selected day again. */
export async function offerTomorrow(store: MenuList) {
  const { timeModel } = store;
  const formerDay = timeModel.selectedDay;
  await offerDay(store, moment(timeModel.restaurantNow).add(1, "day"));
  return () => {
    timeModel.choice.lookAt(formerDay);
    inBackground(store.fetchTimes(formerDay));
  };
}

/** Returns the dialog that asks for another day and time. */
export async function describeLaterPickup(store: MenuList): Promise<DialogDescription> {
  const { orderSettingsModel, timeModel, rootStore } = store;
  timeModel.resetTimeModel();
  const goBack = await offerTomorrow(store);
  timeModel.choice.slot = timeModel.firstAvailableSlot;
  return {
    title: "",
    showDateTimeSelection: true,
    options: {
      undismissible: true,
      isRichText: true,
      normalHtml: "<p>Our Apologies, You will need to select a new date and time</p>",
      cancelBtnText: "Cancel",
      cancelBtnOnClick: () => {
        orderSettingsModel.setResturantSelectedForChangeNumber(null);
        timeModel.resetTimeModel();
        goBack();
      },
      okBtnText: "Continue",
      okBtnOnClick: async () => {
        timeModel.choice.isSoonest = false;
        await (rootStore.common.orderID ? setOrderTime(store) : store.onLocationTimeConfirm());
        await finishRestaurantChange(store);
      },
    },
  };
}

/** Finishes a change of restaurant that has waited for a dialog. */
export async function finishRestaurantChange(store: MenuList) {
  const { resturantSelectedForChangeNumber: number } = store.orderSettingsModel;
  if (!number || String(number) === store.restaurantNumber) return;
  await store.selectRestaurant(number, false);
}

/** Moves the order to another time if the lead time requires it. */
export async function followLeadTime(store: MenuList, leadTime: number) {
  const { timeModel, orderSettingsModel } = store;
  const before = moment(timeModel.ownTime);
  const ready = before.clone().add(leadTime, "minutes");
  if (!ready.isSame(before, "day")) {
    if (!(await store.fetchTimes(ready)) || !(await setOrderTime(store, ready))) return;
  } else if (leadTime > timeModel.asapCutoffTime) {
    const isFetched = await store.fetchTimes();
    const slot = timeModel.firstAvailableSlot;
    if (!isFetched || !slot) return;
    if (!(await setOrderTime(store, new Date(slot.startTimeInMs)))) return;
    if (orderSettingsModel.isTogoDeliveryOrder) return;
  } else return;
  showTimeChange(store, t("pickuptime_update_copy", "Your pickup time has been updated."));
}
