import type {
  ListedRestaurant,
  PhoneDetail,
  RestaurantDetails,
} from "vornix/api/types/restaurant-types";
import type { Position } from "vornix/core/platform-util";
import type { RestaurantDetailModel } from "./details/restaurant-detail-model";

/** The group's own pages use these members. */
export interface RestaurantInterface {
  detail: RestaurantDetails | null;
  locationData: Position | null;
  recentRestaurants: ListedRestaurant[];
  favoriteRestaurants: ListedRestaurant[];
  loading: boolean;
  readonly restaurantDetailModel: RestaurantDetailModel;

  // The restaurant that the guest orders from
  readonly currentRestaurant: RestaurantDetails | null;
  readonly restaurantId: string | null;
  readonly isLocationWaitListEnabledForMenuHeader: boolean | undefined;
  setRestaurantDetail: (restaurant: RestaurantDetails | null) => void;
  determineCookiedLocation: (
    sessionNumber: string | number | null | undefined,
    currentNumber: string | number | null | undefined,
  ) => Promise<boolean>;

  // The nearest restaurant
  determineLocation: () => Promise<void>;
  setCurrentLocation: () => Promise<void>;
  setDefaultLocationDetails: () => void;
  readonly restaurantSearchResults: ListedRestaurant[];
  mergeSearchResults: (found: ListedRestaurant[]) => void;

  // The page of a restaurant
  fetchLocationRestaurant: (
    position: Position | null | undefined,
    restaurantNumber: string | number | null | undefined,
    purpose?: "CREATE_ACCOUNT" | "RESERVATION" | null,
    isSilent?: boolean,
  ) => Promise<RestaurantDetails | null>;
  getTargetersForCurrentRestaurant: (
    targeterPath?: string,
    restNumber?: string | number,
    conceptCode?: string,
    channel?: string,
  ) => Promise<void>;
  fetchTargetter: (restaurantNumber: string, isApp: boolean) => Promise<void>;
  readonly isRestaurantFavorite: boolean;

  // The guest's own restaurants
  getRecentLocations: () => Promise<void>;
  getFavLocations: () => Promise<void>;
  getUserLocations: () => Promise<void>;

  // Helpers
  getRestaurantPhoneNumberByType: (
    phones: PhoneDetail[] | null | undefined,
    type: string,
  ) => PhoneDetail | null;
  getRestaurantCurrentWeekClosedStatus: (
    holidays: string[] | null | undefined,
    timeZone?: string,
  ) => boolean[];
  showCancelWaitlistSuccessMessage: () => void;
  getBaseDomainURL: () => string | undefined;

  redirectToReservations: () => void;
  handleFetchRestaurantError: () => void;
}
