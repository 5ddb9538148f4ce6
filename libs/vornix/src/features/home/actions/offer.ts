import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";

export const takesReservations = (attributes?: AppAttributes | null) =>
  attributes?.configs.reservationEnabled === "true";

type Restaurant = Pick<RestaurantDetails, "features">;

/** Chooses between the waitlist and reservations. Returns null if the brand offers neither. */
export function visitOffer(attributes?: AppAttributes | null, restaurant?: Restaurant | null) {
  const hasWaitlist = Boolean(attributes?.isWebaheadEnabled);
  if (!takesReservations(attributes)) return hasWaitlist ? "waitlist" : null;
  if (!hasWaitlist) return "reservation";
  const { waitListOn, reservationEnabled } = restaurant?.features ?? {};
  return waitListOn || !reservationEnabled ? "waitlist" : "reservation";
}
