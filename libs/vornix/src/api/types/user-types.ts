/*
 * Models the guest's session, account, past orders and sign-up data. Two pairs of types separate
 * what the server sends from what the app works with: `SessionRecord` becomes `SessionDetails` by
 * gaining dates, and `ProfileRecord` becomes `UserProfile` by turning mixed number-or-text fields
 * into text. The remaining types have a single form. Apart from the two constant objects
 * everything here exists only at compile time, so nothing checks a response against these shapes
 * while the app runs.
 */
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { PickupConfirmation } from "./order-types";
import type { PostalAddress } from "./postal-address";
import type { RestaurantRecord } from "./restaurant-types";

/**
 * `as const` keeps the literal values; without it the type of the same name below would widen to
 * `string`.
 */
export const SocialMediaType = {
  FACEBOOK: "facebook",
  GOOGLEPLUS: "googleplus",
  APPLE: "apple",
} as const;
/**
 * Derived from the object above, so it is "facebook" | "googleplus" | "apple", and an entry added
 * there joins the union by itself.
 */
export type SocialMediaType = (typeof SocialMediaType)[keyof typeof SocialMediaType];

/** The responses that tell whether the order has the soonest pickup time. */
export const ERecentTimeSelectionFromAPI = {
  LOCATION_CONFIRMATION_API: "LOCATION_CONFIRMATION_API",
  SET_PICKUP_TIME_API: "SET_PICKUP_TIME_API",
  FETCH_TIME_API: "FETCH_TIME_API",
  SESSION_DETAILS: "SESSION_DETAILS",
} as const;

export interface OrderContext {
  orderId?: string;
  /** An `ORDER_TYPE` number. */
  orderTypeValue: number;
  itemCount?: number;
  showCalories?: boolean;
  /** "MM/DD/YYYY" */
  actualPickupDate?: string;
  /** "hh:mm A" */
  actualPickupTime?: string;
  /**
   * Date and time stay separate texts here; `SessionDetails` adds the combined `updated_EDateTime`
   * next to them.
   */
  updated_EDate?: string;
  updated_ETime?: string;
  pickupLocationTimeConfirmation?: PickupConfirmation;
}

interface DeliveryServiceDateTime {
  /** "MM/DD/YYYY" */
  deliveryDate?: string;
  /** "hh:mm A" */
  deliveryTime?: string;
  time?: number | string;
  deliveryDropOffDateTime?: number | string;
}

/**
 * The address fields are inherited, so `city` or `postalCode` sit directly on the group and not in
 * a nested address.
 */
export interface DeliveryGroup extends PostalAddress {
  partySize?: number;
  scheduledSelected?: boolean;
  deliveryServiceDateTime?: DeliveryServiceDateTime;
}

export interface SessionRestaurant {
  /**
   * Can be a number or a text, so convert both sides before comparing: 1234 === "1234" is false.
   */
  restaurantNumber?: number | string;
  restaurantId?: string;
  /** An IANA zone. */
  timeZone?: string;
  dayLightSavingTime?: boolean;
  isAlcoholAllowedForToGo?: boolean;
  isAlcoholAllowedForDelivery?: boolean;
  alcoholForExternalDeliveryEnabled?: boolean;
  enableNABOrderAhead?: boolean;
}

/** The guest's session and order, as the server sends them. */
export interface SessionRecord {
  /** `transient` is set if no guest is signed in. */
  profile?: { transient?: boolean };
  orderContext?: OrderContext;
  deliveryGroup?: DeliveryGroup;
  restaurantDetails?: SessionRestaurant;
  asapSelected?: boolean;
  asapEnabled?: boolean;
  /**
   * Each of these limits can be missing, which is different from a limit of 0. A comparison with a
   * missing one is false at run time, as in 50 > undefined.
   */
  orderAmountThreshold?: number;
  cateringPickupOrderAmountThreshold?: number;
  cateringDeliveryMinOrderAmountThreshold?: number;
  cateringDeliveryOrderAmountThreshold?: number;
  orderAheadOrderAmountThreshold?: number;
  externalDeliveryOrderAmountThreshold?: number;
  maxQuantityThreshold?: number;
  globalBannerMessage?: string;
  displayGuestNameField?: boolean;
  orderAheadItemDescEnabled?: boolean;
}

/** The session with dates, which show the restaurant's local time in the device's time zone. */
export interface SessionDetails extends SessionRecord {
  /**
   * Optional in `SessionRecord` but required here, so whoever builds a `SessionDetails` must
   * supply an `orderTypeValue` even if the server sent no order context. The dates must be present
   * too, with null where there is none.
   */
  orderContext: OrderContext & {
    actualPickupDateTime: ClockTime<Date> | null;
    updated_EDateTime: ClockTime<Date> | null;
  };
  /**
   * Both levels are required, so the delivery date can be read without checking the objects around
   * it. An order without a delivery still needs these objects, with `actualDeliveryDateTime` set
   * to null.
   */
  deliveryGroup: DeliveryGroup & {
    deliveryServiceDateTime: DeliveryServiceDateTime & {
      actualDeliveryDateTime: ClockTime<Date> | null;
    };
  };
}

interface ProfilePhone {
  phoneId?: string;
  phoneExt?: string;
  phoneType?: string;
  phoneNumber?: string;
}

/** The account, as the server sends it. */
export interface ProfileRecord {
  userId?: string | number;
  login?: string;
  firstName?: string;
  lastName?: string;
  suffix?: string;
  salutation?: string;
  defaultPhone?: ProfilePhone;
  phones?: ProfilePhone[];
  dobDay?: string | number;
  dobMonth?: string | number;
  dobYear?: string | number;
  securityQuestion?: string | number;
  preferredRestaurant?: RestaurantRecord;
  isMobilePayEnabled?: boolean;
  /** "WineLockerHolder" and "KeyHolder" give access to the wine locker. */
  guestDesignations?: { name: string; value: string }[];
}

/**
 * The fields that `UserProfile` declares anew as text. A name added here but not declared there
 * disappears from `UserProfile`.
 */
type TextField = "userId" | "dobDay" | "dobMonth" | "dobYear" | "securityQuestion";

export interface UserProfile extends Omit<ProfileRecord, TextField> {
  userId?: string;
  dobDay?: string;
  dobMonth?: string;
  dobYear?: string;
  securityQuestion?: string;
  socialLinkInfo: null;
  /**
   * A single restaurant, not an array. The inherited `preferredRestaurant` remains available
   * beside it.
   */
  preferredRestaurantList?: RestaurantRecord;
}

export interface SocialProfile {
  type: SocialMediaType;
  id?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  picture?: { url?: string };
}

export interface ProfileOrder {
  orderId: string;
  id?: string;
  orderNumber?: string;
  restaurantName?: string;
  submittedDate?: number;
  orderType?: number;
  /** Dates read "MM/DD/YYYY", times "hh:mm A". */
  pickupDate?: string;
  pickupTime?: string;
  deliveryDate?: string;
  deliveryTime?: string;
  /**
   * The key is `productid`, whereas a `CommerceItem` has `productId`, so the lines of the two
   * can't be exchanged without mapping.
   */
  items?: { productid?: string; productDisplayName?: string; productLargeImageUrl?: string }[];
  amount?: number;
  extDeliveryTrackingUrl?: string;
}

export interface ProfileOrders {
  totalordercount: number;
  orderSummary: ProfileOrder[];
}

/**
 * No field is required, so the compiler doesn't report a form that lacks, for instance, the email.
 */
export interface SignUpInput {
  email?: string;
  password?: string;
  salutation?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  suffix?: string;
  phone?: string;
  dobMonth?: string | number;
  dobDay?: string | number;
  dobYear?: string | number;
  securityQuestion?: string;
  securityAnswer?: string;
  guestType?: string;
  /** The preferred restaurant. Its address is also used as the guest's. */
  preferredRestaurantId?: string;
  restaurantAddressLine1?: string;
  restaurantAddressLine2?: string;
  restaurantAddressType?: string;
  restaurantCity?: string;
  restaurantState?: string;
  restaurantZip?: string;
  restaurantCountry?: string;
  socialUID?: string;
  socialEmail?: string;
  /**
   * A plain text and not the `SocialMediaType` union, so a misspelled value compiles.
   */
  socialMediaType?: string;
  mobilePay?: boolean;
  retainCard?: boolean;
  /** "P" for yes. */
  primaryEmailOptin?: string;
}

/** A help or legal page. Its contents are HTML. */
export interface SettingsPage {
  mainContent?: { name: string; content: string }[];
}
