import moment from "moment";
import type { MenuList } from "../menu-list";

/** Selects the order's own time again. */
export async function returnToOwnTime(store: MenuList) {
  const { timeModel } = store;
  timeModel.selectedTimeSlotFromDD = null;
  timeModel.isAsapOptionSelected = null;
  await returnToOwnDay(store);
}

/** Returns to the times of the order's own day. */
export async function returnToOwnDay(store: MenuList) {
  const { timeModel } = store;
  const ownTime = timeModel.currentAPIPickupTime;
  if (moment(ownTime).isSame(timeModel.selectedCalendarDate, "day")) return;
  timeModel.selectedCalendarDate = ownTime;
  await store.fetchTimes();
}
