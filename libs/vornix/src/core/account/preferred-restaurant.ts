/*
 * Flattens a restaurant's nested record into the strings that the sign-up form keeps, and supplies
 * the blank value for when no restaurant is chosen.
 */
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";

export interface PreferredRestaurant {
  restaurantName: string;
  restaurantAddressLineOne: string;
  restaurantAddressLineTwo?: string;
  restaurantCity: string;
  restaurantState: string;
  restaurantZipCode: string;
  restaurantCountry: string;
  restaurantId: string;
  /**
   * `toPreferredRestaurant` gives a string, but other sources may set a number.
   */
  restaurantNum: string | number;
}

/**
 * `Required` makes the compiler insist on the optional second address line too.
 */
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

/**
 * Accepts a partial record, even one without contact details. The `??` comes before `String`, as a
 * missing zip code would otherwise become the text "undefined"; 33101 becomes "33101".
 */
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
