import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";

/** Returns the URL that shows the restaurant on a maps site. */
export function mapLink(restaurant?: RestaurantRecord | null): string {
  const { street1, city, stateCode, zipCode } = restaurant?.contactDetail?.address ?? {};
  const values = [restaurant?.restaurantName, undefined, street1, city, stateCode, zipCode];
  return t("text.restdetails.googlemaps.url").replace(/\{([0-5])\}/g, (_, place) =>
    place === "1"
      ? t("text.restdetails.googlemaps.brandname", "")
      : encodeURIComponent(values[place] ?? ""),
  );
}
