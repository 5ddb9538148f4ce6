/*
 * Describes the sign-up form for pages: the guest's details, the chosen restaurant, club choices,
 * and errors derived from the fields.
 */
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { PreferredRestaurant } from "./preferred-restaurant";
import type { OnRestaurantSelect, SocialLinkData } from "./sign-up-model";

/** The group's own pages use these members. */
export interface SignUpModelInterface {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  dob: string | Date;
  subscribeToOffers: boolean;
  restaurantLatitude: number | null;
  restaurantLongitude: number | null;
  socialLinkData: SocialLinkData;
  isSignUpActive: boolean;
  primaryEclubChecked: boolean;
  eClubSubscriptions: string[];
  errorsYPosition: Record<string, number>;
  /**
   * Reads back formatted: "5551234567" becomes "(555) 123-4567".
   */
  phoneNumber: string;
  restaurantDetails: PreferredRestaurant;
  restaurantZipCode: string;
  /**
   * A valid field has no key here, so a page can test for the key's presence.
   */
  readonly errors: Partial<
    Record<
      "firstName" | "lastName" | "email" | "password" | "phoneNumber" | "restaurantZipCode",
      string
    >
  >;
  readonly isValid: boolean;
  /**
   * Fills `restaurantDetails` from the record, with empty strings for missing parts.
   */
  setPreferredLocationDetails: (restaurant: Partial<RestaurantRecord>) => void;
  /**
   * Opens the "/PreferredLocation" route.
   */
  navigateToPreferredLocationForMobileApp: (onRestaurantSelect: OnRestaurantSelect) => void;
  setErrorsYPosition: (field: string, position: number) => void;
  setPrimaryEclubChecked: (checked: boolean) => void;
  /**
   * Also empties `errorsYPosition` and sets `subscribeToOffers` back to true.
   */
  resetValues: () => void;
}
