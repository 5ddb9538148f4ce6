import moment from "moment";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { PickupTimes } from "vornix/api/types/times-types";
import { loadTimes } from "vornix/features/cart/times/load-times";
import { newTimeLabel } from "vornix/features/cart/times/time-labels";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { FETCH_TIME_TYPE } from "../fetch-time-type";
import type { MenuList } from "../menu-list";
import { setOrderTime } from "./set-time";
import { askAboutLateDelivery } from "./switch-to-pickup";

const { TOGO_PICKUP, CATERING_DELIVERY, CATERING_PICKUP, ORDER_AHEAD, TOGO_DELIVERY } = ORDER_TYPES;
const { PICKUP_FLOW, USER_ACTION, DINE_IN_FLOW, PICKUP_SWITCH } = FETCH_TIME_TYPE;
/** A driver picks up to-go deliveries, so they count as pickups too. */
const pickups: number[] = [TOGO_PICKUP, CATERING_PICKUP, TOGO_DELIVERY];

interface TimesRequest {
  date?: ClockTime | null;
  reason?: FETCH_TIME_TYPE;
  restaurantNumber?: string | number;
  /**
   * Loads no further day, even if this one has no times left. Can move a pickup from its own time
   * to the day's first free one.
   */
  isNextDay?: boolean;
  /** True if today's times are loaded because the next day has none yet. */
  isBackToToday?: boolean;
  /** True if the loaded times may move the order. */
  isOrdersDay?: boolean;
}

/**
 * Loads the times of a day, and may move the order to one of them. Resolves with false if there is
 * no usable response.
 */
export async function fetchTimes(store: MenuList, request: TimesRequest): Promise<boolean> {
  const { reason, restaurantNumber = store.restaurantNumber } = request;
  const isLeftToOthers = store.isDipo && !store.isApp && reason !== DINE_IN_FLOW;
  if (!restaurantNumber || store.fromConfirmation || isLeftToOthers) return false;

  const { timeModel } = store;
  const wanted = request.date ?? timeModel.selectedDay;
  // If the page has been open for days, the selected day is over.
  const isOver = moment(wanted).isBefore(timeModel.restaurantNow, "day");
  const date = isOver ? timeModel.restaurantNow : wanted;
  const orderType = requestedType(store, reason);
  // A switch to another order type needs the times that it has requested.
  const isAwaited = reason === PICKUP_SWITCH || reason === DINE_IN_FLOW;
  const { failure, times, isNewest } = await loadTimes(store.rootStore, timeModel, {
    restaurantNumber,
    day: date,
    orderType,
    isAwaited,
  });
  if (failure) {
    const isTooEarly = request.isNextDay && firstErrorOf(failure).code === "CRT425";
    if (isTooEarly) return backToToday(store);
    if (store.isApp && isNewest) store.appMessages.showError("Error", "Error Fetching Time Slots.");
    return false;
  }
  if (!times) return false;
  store.menuListModel.setLunchSlotsAndCurrentTime(times.times?.lunch, times.currentTime);
  if (times.leadTime) timeModel.setCartLeadTime(times.leadTime);
  reportTimes(store, restaurantNumber);
  if (reason === USER_ACTION) return true;
  const { isOrdersDay = isDayOfOrder(store, wanted) } = request;
  return followTimes(store, times, { ...request, date, orderType, isOrdersDay });
}

const isDayOfOrder = ({ timeModel }: MenuList, date: ClockTime) =>
  moment(timeModel.ownTime).isSame(date, "day");

/** Applies the loaded times to the order. */
async function followTimes(
  store: MenuList,
  response: PickupTimes,
  request: TimesRequest & { date: ClockTime; orderType: number },
): Promise<boolean> {
  const { timeModel } = store;
  const { isOrdersDay, orderType, reason, isNextDay } = request;
  const nextDay = fetchNextDayIfNeeded(store, response, request);
  if (nextDay) return nextDay;
  const typeOfTimes = Number(response.orderType);
  if (pickups.includes(typeOfTimes) && reason !== PICKUP_SWITCH) {
    if (isOrdersDay && orderType !== TOGO_DELIVERY) await keepOrderInTime(store, isNextDay);
  } else if (typeOfTimes === CATERING_DELIVERY && !timeModel.isValidDeliveryDate) {
    askAboutLateDelivery(store);
  }
  return true;
}

/** Loads the next day's times if the day has none left. Returns null if it loads nothing. */
export function fetchNextDayIfNeeded(
  store: MenuList,
  response: PickupTimes,
  request: TimesRequest & { date: ClockTime },
): Promise<boolean> | null {
  const { date, reason, restaurantNumber, isNextDay, isBackToToday } = request;
  const { isOrdersDay = isDayOfOrder(store, date) } = request;
  if (isNextDay || isBackToToday || !hasNothingLeft(store, response)) return null;
  const nextDay = { date: moment(date).add(1, "day"), isNextDay: true };
  return fetchTimes(store, { ...nextDay, reason, restaurantNumber, isOrdersDay });
}

function requestedType({ rootStore }: MenuList, reason?: FETCH_TIME_TYPE) {
  if (reason === PICKUP_FLOW || reason === PICKUP_SWITCH) return TOGO_PICKUP;
  if (reason === DINE_IN_FLOW) return ORDER_AHEAD;
  return rootStore.user.sessionDetails?.orderContext?.orderTypeValue ?? TOGO_PICKUP;
}

function backToToday(store: MenuList) {
  const date = store.timeModel.restaurantNow;
  return fetchTimes(store, { date, isBackToToday: true });
}

function reportTimes(store: MenuList, restaurantNumber: string | number) {
  const { timeModel, rootStore } = store;
  store.analyticsModel.dispatchFetchTimesEvent(
    restaurantNumber,
    store.restaurantNumber,
    timeModel.selectedDay,
    rootStore.user.sessionDetails?.orderContext?.orderTypeValue,
    timeModel.isSoonestChosen,
  );
}

const hasNothingLeft = (
  { timeModel }: MenuList,
  { restaurantClosed, times }: PickupTimes,
): boolean =>
  restaurantClosed === true || !timeModel.areSlotsAvailable || (!times?.lunch && !times?.dinner);

/**
 * Returns the slot that replaces the order's time if that is no longer available. On the same day,
 * the new slot is never earlier.
 */
function replacementOf({ timeModel }: MenuList, isNextDay: boolean) {
  if (isNextDay) return timeModel.firstAvailableSlot;
  if (timeModel.isOwnTimeOffered) return null;
  const { availableSlots, ownTime: time } = timeModel;
  return availableSlots.find(({ startTimeInMs }) => startTimeInMs >= time);
}

/** Moves a confirmed order to a free time if its own is no longer available. */
async function keepOrderInTime(store: MenuList, isNextDay = false) {
  const { timeModel } = store;
  const { isOwnTimeOffered, doesCartHaveItemWithNoPickupTime } = timeModel;
  const isNeeded = isNextDay || !isOwnTimeOffered || doesCartHaveItemWithNoPickupTime;
  const next = replacementOf(store, isNextDay);
  const slot = next ?? timeModel.selectedSlot;
  if (!isNeeded || !slot || !store.orderSettingsModel.locationTimeConfirmed) return;

  const start = new Date(slot.startTimeInMs);
  const isSet = await setOrderTime(store, next ? start : undefined, false);
  const isMoved = isNextDay || !isOwnTimeOffered;
  if (!isSet || !(isMoved || store.fromMenuList)) return;
  if (isNextDay && !store.fromMenuList) {
    showTimeChange(
      store,
      "Some of the items in your cart take a little longer to prepare. Your selected time has been updated to the next available time.",
    );
    return;
  }
  const time = newTimeLabel(start, timeModel.restaurantNow);
  const text = `Your pickup time has been updated to\n ${time}`;
  showTimeChange(store, t("pickuptime_update_include_time_copy", text, [time]));
}

export const showTimeChange = ({ appMessages }: MenuList, message: string) =>
  appMessages.showError(t("pickuptime_update_title", "New pickup time"), message);
