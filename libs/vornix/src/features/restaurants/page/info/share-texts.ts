import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";

/** Returns the text to share: the restaurant's name and address, and a closing line. */
export function shareText({ restaurantName, contactDetail }: RestaurantDetails): string {
  const { street1, street2, city, stateCode, zipCode } = contactDetail.address;
  const places = [street1, street2, city, stateCode?.toUpperCase()];
  const ending = t("label.rdp.share.url.title", "View hours & other location details:");
  return [
    `${t("label.rdp.share.brand.title", "")} ${restaurantName}\n`,
    ...places.flatMap((place) => (place ? `${place}, ` : [])),
    zipCode ? `${zipCode}\n\n` : "",
    `${ending}\n`,
  ].join("");
}
