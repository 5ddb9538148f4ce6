import { storageKeys } from "vornix/core/persistence/storage-keys";
import { isSwitchedOn } from "vornix/foundation/switches";
import type { Checkout } from "../checkout";

const recordKey = storageKeys.POS_TOKEN;

/**
 * Remembers the order for the guest's arrival, and has the phone notice when they come near the
 * restaurant. Without the till's token there is nothing to arrive for. Rejects when the phone
 * refuses the watch.
 */
export async function watchArrival(
  { rootStore, appAttributes }: Checkout,
  checkReference: string | undefined,
  orderId: string,
  email: string | undefined,
) {
  const { platformUtil, restaurant, menuList, user } = rootStore;
  if (!checkReference) {
    await platformUtil.removeFromLocalStorage(recordKey);
    await platformUtil.stopGeoFence();
    return;
  }
  const detail = restaurant?.detail;
  const { curbSideTogoEnabled, enableGeoFence } = detail?.features ?? {};
  const isCurbside = Boolean(curbSideTogoEnabled);
  const record = { checkReference, orderId, email, curbsideEnabled: String(isCurbside) };
  await platformUtil.saveInLocalStorage(recordKey, JSON.stringify(record));

  const { latitude, longitude } = detail?.contactDetail?.address?.coordinates ?? {};
  const radius = menuList?.geoFenceLocationRadius;
  const isWatched = isSwitchedOn(appAttributes?.configs?.enableGeoFence) && enableGeoFence;
  if (!latitude || !longitude || !radius || !isCurbside || !isWatched) return;

  const isCapable = await platformUtil.isGeoFenceCapable();
  const isRunning = await platformUtil.isGeoFenceStarted();
  const isAllowed =
    user.pushNotificationPermissionGranted && user.backgroundLocationPermissionGranted;
  if (!isCapable || !isAllowed) {
    rootStore.showLocationPermissionPopup = true;
    return;
  }
  if (isRunning) await platformUtil.stopGeoFence();
  await platformUtil.startGeoFence({
    latitude: Number(latitude),
    longitude: Number(longitude),
    radius,
    identifier: `${orderId}:${detail?.atgRestaurantId}`,
  });
}
