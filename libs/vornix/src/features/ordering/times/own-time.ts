import moment from "moment";
import type { MenuList } from "../menu-list";

/** After a refusal the order has the time that it had, so the screens tell that one again. */
export async function returnToOwnTime(store: MenuList) {
  const { timeModel } = store;
  timeModel.selectedTimeSlotFromDD = null;
  timeModel.isAsapOptionSelected = null;
  await returnToOwnDay(store);
}

/** The calendar goes back to the order's day, and with it the times that are offered. */
export async function returnToOwnDay(store: MenuList) {
  const { timeModel } = store;
  const ownTime = timeModel.currentAPIPickupTime;
  if (moment(ownTime).isSame(timeModel.selectedCalendarDate, "day")) return;
  timeModel.selectedCalendarDate = ownTime;
  await store.fetchTimes();
}
