import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { zipDeterminer } from "vornix/foundation/location";

const join = (parts: (string | undefined)[], between: string) =>
  parts.filter(Boolean).join(between);

/** Returns a restaurant's address as two lines: "1 Main Street", "Orlando, FL 32839". */
export function addressLines({
  contactDetail,
}: Pick<ListedRestaurant, "contactDetail">): [string, string] {
  const { street1, street2, city, stateCode, ...address } = contactDetail.address;
  const region = join([stateCode?.toUpperCase(), zipDeterminer(address)], " ");
  return [join([street1, street2], " "), join([city, region], ", ")];
}

export const addressLine = (restaurant: ListedRestaurant) => join(addressLines(restaurant), ", ");
