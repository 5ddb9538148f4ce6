import type { DeliveryGroup } from "vornix/api/types/user-types";
import type { PlaceDetails } from "vornix/foundation/location";

/**
 * The address of a delivery. In an address from the order's session, `stateCode` and `countyCode`
 * are missing, and `state` and `country` may contain the codes.
 */
export type DeliveryLocation = Partial<PlaceDetails>;

export const locationOf = (delivery: DeliveryGroup = {}): DeliveryLocation => ({
  addressLine1: delivery.address1,
  city: delivery.city,
  state: delivery.state,
  zipCode: delivery.postalCode,
  country: delivery.country,
});

/** Street and town. Leaves out what the services write in several ways, such as the state. */
export const streetOf = (location?: DeliveryLocation | null): string =>
  [location?.addressLine1, location?.city].filter(Boolean).join(", ");

export const stateCodeOf = ({ stateCode, state }: DeliveryLocation) => stateCode || state;
export const countryCodeOf = ({ countyCode, country }: DeliveryLocation) => countyCode || country;

/** "12 Main Street, Orlando, FL 32839, US" */
export const addressText = (location: DeliveryLocation): string =>
  [
    location.addressLine1,
    location.city && `, ${location.city}`,
    location.state && `, ${location.state}`,
    location.zipCode && ` ${location.zipCode}`,
    location.country && `, ${location.country}`,
  ]
    .filter(Boolean)
    .join("");

/** Puts the street on the first line, then the suite if there is one, then the rest. */
export function addressLines(text: string | null | undefined, suite: string): string {
  if (!text) return "";
  const [street, ...rest] = text.split(",");
  return [street, ...(suite ? [suite] : []), rest.join(", ").trim()].join("\n");
}

export const isSameAddress = (a: DeliveryGroup = {}, b: DeliveryGroup = {}): boolean =>
  (["address1", "address2", "city", "state", "postalCode", "country"] as const).every(
    (field) => (a[field] || "") === (b[field] || ""),
  );
