import type { Root } from "vornix/core/root";
import { type AwaitedOrder, awaitedOrderKey } from "../check/awaited-order";

/**
 * Stores the order as the awaited one, and starts the geofence if possible. Without a check
 * reference, removes both. If a permission is missing, opens a sheet that asks for it.
 */
export async function watchArrival(
  rootStore: Root,
  checkReference: string | undefined,
  orderId: string,
  email: string | undefined,
) {
  const { platformUtil, restaurant, menuList, user } = rootStore;
  if (!checkReference) {
    await platformUtil.removeFromLocalStorage(awaitedOrderKey);
    await platformUtil.stopGeoFence();
    return;
  }
  const detail = restaurant?.detail;
  const isCurbside = Boolean(detail?.features?.curbSideTogoEnabled);
  const curbsideEnabled = String(isCurbside);
  const record: AwaitedOrder = { checkReference, orderId, email, curbsideEnabled };
  await platformUtil.saveInLocalStorage(awaitedOrderKey, JSON.stringify(record));

  const { latitude, longitude } = detail?.contactDetail?.address?.coordinates ?? {};
  const radius = menuList?.enableGeoFence && menuList.geoFenceLocationRadius;
  if (!latitude || !longitude || !radius || !isCurbside) return;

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
