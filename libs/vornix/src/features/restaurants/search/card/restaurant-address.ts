import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { zipDeterminer } from "vornix/foundation/location";

const join = (parts: (string | undefined)[], between: string) =>
  parts.filter(Boolean).join(between);

/** Where a restaurant is, in two lines: "1 Main Street", "Orlando, FL 32839". */
export function addressLines({
  contactDetail,
}: Pick<ListedRestaurant, "contactDetail">): [string, string] {
  const { street1, street2, city, stateCode, ...address } = contactDetail.address;
  const region = join([stateCode?.toUpperCase(), zipDeterminer(address)], " ");
  return [join([street1, street2], " "), join([city, region], ", ")];
}

/** The same on one line. */
export const addressLine = (restaurant: ListedRestaurant) => join(addressLines(restaurant), ", ");
