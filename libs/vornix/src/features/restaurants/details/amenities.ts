import type { Amenity, RestaurantDetails } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";

/** What a restaurant offers: its own list, and the ways to order that it has switched on. */
export function amenitiesOf(restaurant: RestaurantDetails | null): Amenity[] {
  const { curbSideTogoEnabled, onlineTogoEnabled, externalDeliveryEnabled } =
    restaurant?.features ?? {};
  return [
    ...(restaurant?.amenities ?? []),
    ...(curbSideTogoEnabled ? wordedByBundle("lotsideamenity") : []),
    ...(onlineTogoEnabled ? wordedByBundle("onlineamenity") : []),
    ...(externalDeliveryEnabled ? [delivery()] : []),
  ];
}

/** Brands that have no title for an amenity don't speak of it. */
function wordedByBundle(name: "lotsideamenity" | "onlineamenity"): Amenity[] {
  const title = t(`text.${name}.title`, "");
  const description = t(`text.${name}.desc`, "");
  return title ? [{ title, description, imageUrl: t(`link.${name}.img`, "") }] : [];
}

const delivery = (): Amenity => ({
  title: "Delivery",
  description: t(
    "text.private_dining.page.amenities.togoDelivery",
    "This location offers food delivery option",
  ),
  newAmenity: true,
});
