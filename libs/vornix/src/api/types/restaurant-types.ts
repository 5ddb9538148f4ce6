import type { Coordinates } from "vornix/foundation/location";

/* Restaurants in the servers' format, and the fields that the app adds. */

export interface RestaurantAddress {
  street1?: string;
  street2?: string;
  city?: string;
  stateCode?: string;
  stateName?: string;
  zipCode?: string | number | null;
  country?: string;
  countryCode?: string;
  coordinates?: Coordinates;
}

export interface PhoneDetail {
  /** "Primary", "Secondary" or "Third". */
  type?: string;
  phoneNumber?: string;
}

export interface ContactDetail {
  address: RestaurantAddress;
  phoneDetail?: PhoneDetail[];
}

/** Hours of a restaurant, such as its happy hour. Times are "hh:mm A". */
export interface HoursInfo {
  /** For example "OP" for opening hours or "WL" for the waitlist's. */
  hourCode: string;
  name?: string;
  message?: string;
  /** 1 is Sunday. */
  dayOfWeek?: number;
  endDayOfWeek?: number;
  startTime?: string;
  endTime?: string;
  hasSpclHours?: boolean;
  overrideMessage?: string;
  showMessageOnly?: boolean;
}

export interface RestaurantDay {
  day?: string;
  isRestaurantClosed?: boolean;
  isReservationHoursOn?: boolean;
  hoursInfo?: HoursInfo[];
}

type RestaurantFeature =
  | "allowFavoriteLocation"
  | "allowPreferredLocation"
  | "breadCountEnable"
  | "cateringDeliveryEnabled"
  | "curbSideTogoEnabled"
  | "disableQualityStory"
  | "enableGeoFence"
  | "enableGeoFencePushNotification"
  | "externalDeliveryEnabled"
  | "franchiseLocation"
  | "isComingSoon"
  | "isOrderOnlineButtonSticky"
  | "isPermanentlyClosed"
  | "isReservationButtonSticky"
  | "locationDetailEnabled"
  | "notifyGeoVicinityEnabled"
  | "onlineTogoEnabled"
  | "orderAheadEnabled"
  | "orderTrackingEnabled"
  | "payNowEnable"
  | "reservationEnabled"
  | "showCallToLocationMsg"
  | "showEventCalendar"
  | "showHappyHour"
  | "showMoreRestInfoInSearch"
  | "viewMenuEnabled"
  | "waitListEnabled"
  | "waitListOn"
  | "waitlistCheckinEnabled"
  | "waitlistFullVisibilityEnabled";

export interface Amenity {
  name?: string;
  title?: string;
  imageUrl?: string;
  description?: string;
  newAmenity?: boolean;
}

interface ActionButtonLinks {
  restHireLink?: string;
  restStaticMenuLink?: string;
  thirdPartyPDLink?: string;
  thirdPartyToGoLink?: string;
  thirdPartyWLLink?: string;
  /** The text and the URL of a temporary link for reservations. */
  tmpReservationsLnkTxt?: string;
  tmpReservationsLnkURL?: string;
}

/** A restaurant as the servers send it. */
export interface RestaurantRecord {
  restaurantNumber: number | string;
  restaurantName: string;
  atgRestaurantId?: string;
  corporationNumber?: string | number;
  contactDetail: ContactDetail;
  /** The first day is today, unless the request has a date. */
  restaurantHours?: RestaurantDay[];
  /** "YYYY-MM-DD" from the servers, "MMMM DD" after the conversion for the app. */
  restaurantOpenDate?: string | null;
  features?: Partial<Record<RestaurantFeature, boolean>>;
  actionButtonLinks?: ActionButtonLinks;
  amenities?: Amenity[];
  /** The distance from the place of the search. */
  miles?: number;
  catDeliveryMaxOrderAmount?: number;
  /** Whether the restaurant accepts instructions for single dishes. */
  enableItemLevelInstruction?: boolean;
  geoFenceLocationRadius?: number;
  /**
   * The app reports that the guest is near if the pickup time is at most this many minutes away.
   */
  notifyGeoVicinityThreshold?: number;
  numParkingSpots?: number;
  /** "MM/DD/YYYY" texts. */
  closedDays?: string[];
  restDocuments?: { docType: string; docUrl: string; title?: string }[];
  restaurantImage?: { largeImage?: { url?: string; imgAltText?: string } };
  restaurantLabel?: string;
  restaurantDescription?: string;
  extendedRestDesc?: string;
  guestParkingInfo?: string;
  guestParkingInfoIcon?: string;
  /** Shown on the home screen. */
  appSystemAlertMessage?: string;
  appSystemAlertURL?: string;
  /** Set in the guest's list of favourites. */
  isFavorite?: boolean;
}

interface ReadablePhone {
  phoneNumber?: string;
  unFormattedPhoneNumber?: string;
}

interface GuestFields {
  /** Miles by road. See `miles-by-car.ts` for special values. */
  mapBoxDistance?: number;
  isFavourite?: boolean;
}

/** A restaurant in a list, such as the results of a search. */
export interface ListedRestaurant extends RestaurantRecord, ReadablePhone, GuestFields {
  isClosedToday?: boolean;
  currentDayOPHours?: HoursInfo;
  currentDayWLHours?: HoursInfo;
  hasSpecialHours?: boolean;
  /** When the response arrived, in milliseconds. */
  timeAtResponse?: number;
  /** The estimated driving time in minutes. */
  duration?: number;
}

export interface TimeSpan {
  startTime: string | null;
  endTime: string | null;
}

export interface AddressSummary {
  stateCode?: string;
  city?: string;
  country: string | null;
  countyCode: string | null;
  state: string | null;
  address1: string | null;
  address2: string | null;
  countryName?: string;
  zipCode?: string | number | null;
}

export interface RestaurantDetails extends RestaurantRecord, ReadablePhone, GuestFields {
  restaurantNumber: string;
  address: AddressSummary;
  operationalHours: TimeSpan;
  waitlistHours: TimeSpan;
}

export interface DeliveryRestaurants {
  deliveryLocations: ListedRestaurant[];
  deliveryResultsCount: number;
  pickUpLocations: ListedRestaurant[];
  pickUpResultsCount: number;
}

/** Miles and minutes by restaurant number. */
export type DistanceMap = Record<string, { distance?: number; duration?: number }>;

/** The files of the restaurants' PDF menus. */
export interface PDFMenuConfig {
  locationEnabled?: number[];
  restMenuConfig?: { locationNum: string | number; fileName: string }[];
  isSingleMenu?: boolean;
  multiMenuLandingPage?: string;
  staticURL?: string;
}

/** An advertisement on a restaurant's page. */
export interface Targeter {
  Title?: string;
  Description?: string;
  metadata?: {
    imageUrl: string;
    imageAltText?: string;
    imageWidth?: number;
    imageHeight?: number;
    buttons?: {
      coordinates?: string;
      buttonLink?: string;
      data_link_info?: string;
      target?: string;
      class?: string;
    }[];
  }[];
}
