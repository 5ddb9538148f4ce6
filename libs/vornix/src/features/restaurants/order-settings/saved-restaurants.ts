import type { RestaurantRecord } from "vornix/api/types/restaurant-types";

/** A restaurant that the guest chose before. */
export interface SavedRestaurant {
  restaurantId?: string;
  restaurantNumber: string;
  isOnlineTogoSupported?: boolean;
  AddressOne?: string;
  AddressTwo?: string;
  state?: string;
  zip?: string | number | null;
  restaurantName: string;
  city?: string;
}

export function savedRestaurant(restaurant: RestaurantRecord): SavedRestaurant {
  const { address } = restaurant.contactDetail;
  return {
    restaurantId: restaurant.atgRestaurantId,
    restaurantNumber: String(restaurant.restaurantNumber),
    isOnlineTogoSupported: restaurant.features?.onlineTogoEnabled,
    AddressOne: address.street1,
    AddressTwo: address.street2,
    state: address.stateCode,
    zip: address.zipCode,
    restaurantName: restaurant.restaurantName,
    city: address.city,
  };
}
