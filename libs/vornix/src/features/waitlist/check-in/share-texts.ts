import type { RestaurantAddress, RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Visit } from "vornix/api/types/waitlist-types";
import { t } from "vornix/foundation/texts";
import { WaitListUserStatus } from "./visit-status";

const googleMaps = "https://maps.google.com/";

export function mapLink(isApp: boolean, address?: RestaurantAddress) {
  const { latitude, longitude } = address?.coordinates ?? {};
  const point = `${latitude},${longitude}`;
  const label = `(${encodeURIComponent(address?.street1 ?? "")})`;
  return isApp ? `${googleMaps}?q=${point}${label}` : `geo:${point}?q=${point}${label}`;
}

/** Returns the address in one line, such as "1 Main Street, Orlando, FL, 32839". */
export function addressLine({
  street1,
  street2,
  city,
  stateCode,
  zipCode,
}: Partial<RestaurantAddress>) {
  const parts = [street1, street2, city, stateCode].filter(Boolean).map((part) => `${part}, `);
  return parts.join("") + (zipCode ?? "");
}

const joined = (name: string, address: string) =>
  `Hey, I have successfully joined waitlist in ${name} \n${address}`;

/** Returns the text for sharing a place in line without its wait. */
export const textWithoutWait = (name: string, address: string) =>
  t(
    "share.waitlist.post_checkin_message",
    `${joined(name, address)}. You will receive text message when your table is ready.\n `,
    [name, address],
  );

export function shareText(visit: Visit | null, restaurant?: RestaurantDetails) {
  const name = restaurant?.restaurantName ?? "";
  const address = addressLine(restaurant?.contactDetail?.address ?? {});
  const { lowTime, highTime } = visit?.quote ?? {};
  const hasQuote = lowTime != null && highTime != null;
  if (visit?.status !== WaitListUserStatus.NotYetArrived || !hasQuote) {
    return textWithoutWait(name, address);
  }
  return t(
    "share.waitlist.pre_checkin_message",
    `${joined(name, address)}. Your table will be ready in ${lowTime} - ${highTime} minutes.\n `,
    [name, address, lowTime, highTime],
  );
}
