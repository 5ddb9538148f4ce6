import { action } from "mobx";
import moment from "moment";
import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { PickupTimes } from "vornix/api/types/times-types";
import { ERecentTimeSelectionFromAPI } from "vornix/api/types/user-types";
import { newTimeLabel } from "vornix/features/cart/times/time-labels";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { getAdjustedRestaurantLocalTime } from "vornix/foundation/time-zones";
import { FETCH_TIME_TYPE } from "../fetch-time-type";
import type { MenuList } from "../menu-list";
import { setOrderTime } from "./set-time";
import { askAboutLateDelivery } from "./switch-to-pickup";

const { TOGO_PICKUP, CATERING_DELIVERY, CATERING_PICKUP, ORDER_AHEAD, TOGO_DELIVERY } = ORDER_TYPES;
const { PICKUP_FLOW, USER_ACTION, DINE_IN_FLOW, PICKUP_SWITCH } = FETCH_TIME_TYPE;
/** A driver fetches a to-go delivery like any other order. */
const pickups: number[] = [TOGO_PICKUP, CATERING_PICKUP, TOGO_DELIVERY];

interface TimesRequest {
  date?: ClockTime | null;
  reason?: FETCH_TIME_TYPE;
  restaurantNumber?: string | number;
  /** The day before has nothing left. */
  isNextDay?: boolean;
  /** The next day has no times yet, so today's stay. */
  isBackToToday?: boolean;
  /** It is the day that the order has; times of another one say nothing about the order. */
  isOrdersDay?: boolean;
}

/**
 * Loads the times of a day into the time model, and keeps the order's own time among them. Answers
 * whether the model has the times that were asked for; it never rejects.
 */
export async function fetchTimes(store: MenuList, request: TimesRequest): Promise<boolean> {
  const { reason, restaurantNumber = store.restaurantNumber } = request;
  const isLeftToOthers = store.isDipo && !store.isApp && reason !== DINE_IN_FLOW;
  if (!restaurantNumber || store.fromConfirmation || isLeftToOthers) return false;

  const { timeModel } = store;
  const date = request.date ?? timeModel.selectedCalendarDate;
  const orderType = typeToAskFor(store, reason);
  const load = store.timeLoads.start();
  const token = await store.rootStore.user.getTokenSilentIfLoggedIn();
  const [failure, answer] = await handle(
    ApiServices.Times.getPickupTimes(token, restaurantNumber, date, orderType),
  );
  if (failure) {
    const isTooEarly = request.isNextDay && firstErrorOf(failure).code === "CRT425";
    if (isTooEarly) return backToToday(store);
    if (store.isApp && load.isNewest()) {
      store.appMessages.showError("Error", "Error Fetching Time Slots.");
    }
    return false;
  }
  // Who switches the order to another type goes on with the very times that it asked for.
  const isAwaited = reason === PICKUP_SWITCH || reason === DINE_IN_FLOW;
  if (!answer || (!load.mayStore() && !isAwaited)) return false;
  keepTimes(store, answer, date, reason);
  reportTimes(store, restaurantNumber);
  return reason === USER_ACTION || followTimes(store, answer, { ...request, date, orderType });
}

/** What new times mean for the order, when it isn't the guest who looks at them. */
async function followTimes(
  store: MenuList,
  answer: PickupTimes,
  request: TimesRequest & { date: ClockTime; orderType: number },
): Promise<boolean> {
  const { timeModel } = store;
  const { date, orderType, reason, isNextDay } = request;
  const { isOrdersDay = moment(timeModel.currentAPIPickupTime).isSame(date, "day") } = request;
  const nextDay = fetchNextDayIfNeeded(store, answer, { ...request, isOrdersDay });
  if (nextDay) return nextDay;
  const answeredType = Number(answer.orderType);
  if (pickups.includes(answeredType) && reason !== PICKUP_SWITCH) {
    if (isOrdersDay && orderType !== TOGO_DELIVERY) await keepOrderInTime(store, isNextDay);
  } else if (answeredType === CATERING_DELIVERY && !timeModel.isValidDeliveryDate) {
    askAboutLateDelivery(store);
  }
  return true;
}

/** Returns null if the day still has times. */
export function fetchNextDayIfNeeded(
  store: MenuList,
  answer: PickupTimes,
  request: TimesRequest & { date: ClockTime },
): Promise<boolean> | null {
  const { date, reason, restaurantNumber, isNextDay, isBackToToday, isOrdersDay } = request;
  if (isNextDay || isBackToToday || !hasNothingLeft(store, answer)) return null;
  const nextDay = { date: moment(date).add(1, "day"), isNextDay: true };
  return fetchTimes(store, { ...nextDay, reason, restaurantNumber, isOrdersDay });
}

function typeToAskFor({ rootStore }: MenuList, reason?: FETCH_TIME_TYPE) {
  if (reason === PICKUP_FLOW || reason === PICKUP_SWITCH) return TOGO_PICKUP;
  if (reason === DINE_IN_FLOW) return ORDER_AHEAD;
  return rootStore.user.sessionDetails?.orderContext?.orderTypeValue ?? TOGO_PICKUP;
}

function backToToday(store: MenuList) {
  const { timeZone, dayLightSavingTime } =
    store.rootStore.user.sessionDetails?.restaurantDetails ?? {};
  store.timeModel.selectedCalendarDate = getAdjustedRestaurantLocalTime(
    timeZone,
    dayLightSavingTime,
  );
  const date = store.timeModel.selectedCalendarDate;
  return fetchTimes(store, { date, isBackToToday: true });
}

const keepTimes = action(function keepTimes(
  { menuListModel, timeModel }: MenuList,
  answer: PickupTimes,
  date: ClockTime,
  reason?: FETCH_TIME_TYPE,
) {
  menuListModel.setLunchSlotsAndCurrentTime(answer.times?.lunch, answer.currentTime);
  timeModel.currentRequestedDate = date.valueOf();
  if (answer.leadTime) timeModel.setCartLeadTime(answer.leadTime);
  timeModel.setCapacitySlotsResponse(answer);
  timeModel.setRecentTimeSelectionFromAPi(ERecentTimeSelectionFromAPI.FETCH_TIME_API);
  timeModel.setFetchTimeOrderTypeData = reason === PICKUP_SWITCH ? TOGO_PICKUP : answer.orderType;
  // The model lays the answer's times on the day that is chosen.
  if (!moment(timeModel.selectedCalendarDate).isSame(date, "day")) {
    timeModel.selectedCalendarDate = date;
  }
});

function reportTimes(store: MenuList, restaurantNumber: string | number) {
  const { timeModel, rootStore } = store;
  store.analyticsModel.dispatchFetchTimesEvent(
    restaurantNumber,
    store.restaurantNumber,
    timeModel.selectedCalendarDate,
    rootStore.user.sessionDetails?.orderContext?.orderTypeValue,
    timeModel.isAsapSelected,
  );
}

const hasNothingLeft = (
  { timeModel }: MenuList,
  { restaurantClosed, times }: PickupTimes,
): boolean =>
  restaurantClosed === true || !timeModel.areSlotsAvailable || (!times?.lunch && !times?.dinner);

/** What takes the place of the order's time: dinner must not turn into lunch. */
function replacementOf({ timeModel }: MenuList, isNextDay: boolean) {
  if (isNextDay) return timeModel.firstAvailableSlot;
  if (timeModel.doesApiPickupTimeHasSlot) return null;
  const { availableSlots, currentAPIPickupTime: time } = timeModel;
  return availableSlots.find(({ startTimeInMs }) => startTimeInMs >= time);
}

/** A confirmed order whose time is no longer offered gets one that is, and the guest learns of it. */
async function keepOrderInTime(store: MenuList, isNextDay = false) {
  const { timeModel } = store;
  const { doesApiPickupTimeHasSlot, doesCartHaveItemWithNoPickupTime } = timeModel;
  const isNeeded = isNextDay || !doesApiPickupTimeHasSlot || doesCartHaveItemWithNoPickupTime;
  const next = replacementOf(store, isNextDay);
  const slot = next ?? timeModel.currentTimeSlot;
  if (!isNeeded || !slot || !store.orderSettingsModel.locationTimeConfirmed) return;

  const start = new Date(slot.startTimeInMs);
  const isSet = await setOrderTime(store, next ? start : undefined, false);
  const isMoved = isNextDay || !doesApiPickupTimeHasSlot;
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
