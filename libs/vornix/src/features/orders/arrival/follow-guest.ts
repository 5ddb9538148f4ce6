import moment, { type Moment } from "moment";
import ApiServices from "vornix/api/api-services";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import { attempt } from "vornix/core/user/attempt";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { GeoFenceNotificationRegionState as RegionState } from "vornix/foundation/curbside";
import { getEnvProps } from "vornix/foundation/environment";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { type AwaitedOrder, readAwaitedOrder } from "../check/awaited-order";
import { isCancelled, isPickedUp, pickupInstant } from "../check/check-summary";
import { checkRetries } from "../curbside/load-check";
import { isAtRestaurant } from "./notify-restaurant";
import { cancelReminder, remind } from "./reminder";

/**
 * Handles a geofence event. With `isSilent`, the guest gets no reminder, and the restaurant isn't
 * notified.
 */
export async function followGuest(store: MenuList, region: unknown, isSilent = false) {
  const { state = RegionState.Unknown } = (region ?? {}) as { state?: RegionState };
  const order = await readAwaitedOrder(store.rootStore.platformUtil);
  try {
    const check = order?.checkReference && (await loadCheck(order.checkReference));
    // The phone may await a newer order by now.
    if (!(await isAwaited(store, order))) return;
    if (check) await handleEvent(store, { order, check, state, isSilent });
    else await endWatch(store);
  } catch (failure) {
    Logger.log(failure);
    if (await isAwaited(store, order)) await ignoreFailure(store.removePOSTokenFromLocalStorage());
  }
}

async function loadCheck(token: string) {
  const [, check] = await handle(ApiServices.Curbside.getCheckSummary(token, checkRetries()));
  return check?.orderSummary ? check : null;
}

async function isAwaited({ rootStore }: MenuList, order: AwaitedOrder | null) {
  const awaited = await readAwaitedOrder(rootStore.platformUtil);
  return awaited?.checkReference === order?.checkReference;
}

async function endWatch(store: MenuList) {
  await store.removePOSTokenFromLocalStorage();
  await stopFence(store);
}

async function stopFence({ rootStore: { platformUtil } }: MenuList) {
  if (await platformUtil.isGeoFenceStarted()) await platformUtil.stopGeoFence();
}

interface GeofenceEvent {
  order: AwaitedOrder;
  check: CheckSummary;
  state: RegionState;
  isSilent: boolean;
}

async function handleEvent(store: MenuList, event: GeofenceEvent) {
  const { order, check, state, isSilent } = event;
  const { curbside } = store.rootStore;
  const status = check.orderSummary?.orderStatus;
  const isOver = isPickedUp(status) || isCancelled(status);
  Logger.log({ arrival: RegionState[state], status, isSilent });

  const isInside = state === RegionState.Inside;
  if (curbside && state !== RegionState.Unknown) {
    curbside.curbsideModel.setGeoFenceEntryTimestamp = isInside ? moment().format() : null;
  }
  if (isInside && isOver && !store.byPassGeofenceOrderStatus) {
    const held = curbside?.curbsideModel;
    const mayCheckIn = held?.curbsideToken === order.checkReference && held?.isCheckInAvailable;
    if (!mayCheckIn) await store.removePOSTokenFromLocalStorage();
    return stopFence(store);
  }
  await restartFence(store, event);

  const pickup = pickupInstant(check)?.local() ?? null;
  if (state === RegionState.Outside) return cancelReminder(store, pickup);
  if (isInside && !isSilent) await remindAndNotify(store, check, pickup);
}

/**
 * Starts the geofence again if it has stopped. This works only while the order's restaurant is
 * selected.
 */
async function restartFence(store: MenuList, { order, check }: GeofenceEvent) {
  const { platformUtil, checkout, restaurant } = store.rootStore;
  if (!checkout || !isAtRestaurant(check, restaurant?.detail)) return;
  if (await platformUtil.isGeoFenceStarted()) return;
  const { checkReference, orderId = "", email } = order;
  await ignoreFailure(checkout.createGeoFence(checkReference, orderId, email));
}

async function remindAndNotify(store: MenuList, check: CheckSummary, pickup: Moment | null) {
  const { guestCheckedIn, fulfillmentMethod, checkInDateTime } = check.orderSummary ?? {};
  if (guestCheckedIn || (fulfillmentMethod && fulfillmentMethod !== "CURBSIDE")) return;
  if (store.enableGeoFencePushNotification && !checkInDateTime) await remind(store, pickup);
  if (getEnvProps().NOTIFY_GUEST_ARRIVAL !== "true") return;
  // Awaited, because the system may end a background app once `followGuest` resolves.
  await attempt("tell the restaurant of the guest", store.notifyGuestArrival(check));
}
