import type { Amenity, RestaurantDetails } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";

/**
 * Returns the restaurant's own amenities, and those that stand for a way to order, such as
 * delivery.
 */
export function amenitiesOf(restaurant: RestaurantDetails | null): Amenity[] {
  const { curbSideTogoEnabled, onlineTogoEnabled, externalDeliveryEnabled } =
    restaurant?.features ?? {};
  return [
    ...(restaurant?.amenities ?? []),
    ...(curbSideTogoEnabled ? amenityFromTexts("lotsideamenity") : []),
    ...(onlineTogoEnabled ? amenityFromTexts("onlineamenity") : []),
    ...(externalDeliveryEnabled ? [delivery()] : []),
  ];
}

/** Returns an empty list if the brand has no title for the amenity. */
function amenityFromTexts(name: "lotsideamenity" | "onlineamenity"): Amenity[] {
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
