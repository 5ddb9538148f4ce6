import ApiServices from "vornix/api/api-services";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { servicesNow } from "vornix/foundation/services-clock";
import { channelOf } from "../check/channel";
import { pickupInstant } from "../check/check-summary";

type Place = { restaurantNumber?: string | number } | null | undefined;

/** True if the check belongs to this restaurant. */
export function isAtRestaurant(check: CheckSummary, place: Place) {
  const number = check.orderSummary?.locationNumber;
  return Boolean(number && place && String(place.restaurantNumber) === String(number));
}

/**
 * Notifies the restaurant that the guest is near. Does nothing long before or after the pickup
 * time.
 */
export async function notifyRestaurant(store: MenuList, check: CheckSummary) {
  const { rootStore, orderSettingsModel, appAttributes } = store;
  const { platformUtil, user } = rootStore;
  const restaurant = orderSettingsModel.currentRestaurant;
  const { latitude, longitude } = user.currentUserLocation?.coords ?? {};
  if (!restaurant?.features?.notifyGeoVicinityEnabled || !isAtRestaurant(check, restaurant)) return;
  const distance = pickupInstant(check)?.diff(servicesNow()) ?? Number.NaN;
  const span = Number(restaurant.notifyGeoVicinityThreshold) * 60_000;
  if (!span || !(Math.abs(distance) <= span) || !latitude || !longitude) return;

  const { orderIDs, guestName } = check.orderSummary ?? {};
  await ApiServices.Curbside.notifyGuestAtRestaurantVicinity({
    action: "In",
    channel: channelOf(rootStore),
    corporationID: String(restaurant.corporationNumber),
    locationNumber: String(restaurant.restaurantNumber),
    orderIDs,
    userLocation: { latitude, longitude },
    ipAddress: await platformUtil.getIpAddress(),
    deviceId: await platformUtil.getDeviceId(),
    user: `${guestName?.firstName ?? ""} ${guestName?.lastName ?? ""}`,
    concept: appAttributes?.currentConceptCode ?? "",
  });
}
