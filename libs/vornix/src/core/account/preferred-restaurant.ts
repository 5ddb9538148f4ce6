import type { RestaurantRecord } from "vornix/api/types/restaurant-types";

/** The restaurant that a new guest prefers. Its address stands for the guest's own. */
export interface PreferredRestaurant {
  restaurantName: string;
  restaurantAddressLineOne: string;
  restaurantAddressLineTwo?: string;
  restaurantCity: string;
  restaurantState: string;
  restaurantZipCode: string;
  restaurantCountry: string;
  restaurantId: string;
  restaurantNum: string | number;
}

export const noRestaurant: Required<PreferredRestaurant> = {
  restaurantName: "",
  restaurantAddressLineOne: "",
  restaurantAddressLineTwo: "",
  restaurantCity: "",
  restaurantState: "",
  restaurantZipCode: "",
  restaurantCountry: "",
  restaurantId: "",
  restaurantNum: "",
};

/** Takes it from the record of a restaurant, which may lack parts. */
export function toPreferredRestaurant(restaurant: Partial<RestaurantRecord>): PreferredRestaurant {
  const address = restaurant.contactDetail?.address;
  return {
    restaurantName: restaurant.restaurantName ?? "",
    restaurantAddressLineOne: address?.street1 ?? "",
    restaurantAddressLineTwo: address?.street2 ?? "",
    restaurantCity: address?.city ?? "",
    restaurantState: address?.stateName ?? "",
    restaurantZipCode: String(address?.zipCode ?? ""),
    restaurantCountry: address?.country ?? "",
    restaurantId: String(restaurant.atgRestaurantId ?? ""),
    restaurantNum: String(restaurant.restaurantNumber ?? ""),
  };
}
