/**
 * What makes the app delete a stored value:
 * - "sign-out": the guest signs out, or somebody else may be using the phone
 * - "order": an order was placed
 * - "waitlist": the waitlist entry is deleted
 * - "session": the session storage is cleared; an order deletes its other keys, too
 * - "start": the app starts
 * - "use": the code that uses the value deletes or replaces it
 */
type Occasion = "sign-out" | "order" | "waitlist" | "session" | "start" | "use";

/**
 * The names of stored values, with occasions at which they are deleted. Don't rename them: stored
 * values outlive versions of the app.
 */
const occasions = {
  // Local storage: the account
  USER_PROFILE: ["sign-out"],
  PROFILE_ORDER_HISTORY: ["sign-out", "order"],
  ORDER_HISTORY: ["sign-out", "order"],
  ORDER_HISTORY_DETAILS: ["sign-out"],
  ORDER_HISTORY_DETAILS_NEW: ["sign-out"],
  FAVORITE_PRODUCTS: ["sign-out", "order"],
  FREQUENTLY_ORDERED_ITEMS: ["sign-out"],
  LOCKERS_BY_OWNER: ["sign-out"],
  LOGIN_INFO: [],
  /** The account for silent sign-ins. */
  AZURE_AUTH_USER_ID: ["use"],

  // Orders and restaurants
  /** Signing out clears the account's data in this form and the next two. */
  CHECKOUT_CONTACT_INFO: [],
  CHECKOUT_PICKUP_INFO: [],
  USER_JOINWAITLIST_DETAILS: [],
  CREATE_QUOTE_PICKUPETA: [],
  Delivery: ["sign-out"],
  GEOFENCE_NOTIFICATION_ID: ["use"],
  MY_LOCATIONS: [],
  NEAREST_REST_INFO2: [],
  ORDER_SETTINGS_MODEL_INFO: [],
  POS_TOKEN: ["use"],
  QUOTED_RESTAURANT: ["order"],
  RECENT_LOCATION_SEARCH_KEYS: [],
  RECENT_ORDER_DETAILS: [],
  RECENT_ORDER_DETAILS_CLOUD: [],
  SENT_ORDERS: ["use"],
  isRecommendationAlreadyViewed: [],

  // Waitlist, reservations and wine locker
  JOIN_WAITLIST_TIMESTAMP: ["waitlist"],
  ORDER_AHEAD_ENABLED: [],
  RESERVATION_EMAIL: [],
  RESERVATION_REMINDERS: ["use"],
  VISIT_ID: ["use"],
  /** The account that joined the waitlist, if any. */
  WAITLIST_ACCOUNT: ["waitlist"],
  WAITLIST_ID: ["waitlist"],
  WINE_LOCKER_FIRST_VISIT: [],
  WINE_WHILE_YOU_WAIT_INFO: ["waitlist"],
  WaitlistVisibility: [],
  hideEstimatedWaitTimeInJWC: ["waitlist"],

  // The device, its permissions and the app's installation
  APP_FIRST_USE: [],
  BIOMETRICS_PROMPT_SHOWN: [],
  CONCEPT_CODE_ENV_OVERRIDE: [],
  CONCEPT_CODE_OVERRIDE: [],
  CURRENT_USER_SESSION_ID: [],
  DEVICE_AUTH_HAS_HARDWARE: [],
  DISMISS_LOCATION_PERMISSIONS_PROMPT: ["use"],
  FINGERPRINT_BIOMETRIC_PERMISSIONS_GRANTED: [],
  LOCATION_PERMISSION_POPUP_PROMPTED_FOR_NATIVE_POPUP: [],
  LOCATION_PROMPT_PERMISSION_FOR_NATIVE_POPUP_GRANTED: [],
  PUSH_NOTIFICATIONS_TOKEN: ["use"],

  // Session storage
  CART_ITEM_COUNT: ["session"],
  CHECKOUT_PICKUP_METHOD: ["session"],
  CONFIRMED_ORDER: ["session"],
  GRATUITY_INFO: ["session"],
  LOCATION_MAP_MODEL: ["session"],
  LOCATION_MODEL: ["session"],
  MENU_LIST: ["session", "start"],
  MENU_LIST_MODEL_INFO: ["session"],
  MY_LOCATION: ["session", "start"],
  ORDER_INS_INFO: ["session"],
  ORDER_LEVEL_INSTRUCTIONS: ["session"],
  ORDER_TYPE_SELECTION_OPT_IN_MODEL: ["session"],
  /** The order whose confirmation the site opened last. */
  PLACED_ORDER: ["session"],
  PRIVATE_DINING_REQUEST: ["session", "sign-out", "use"],
  RESERVATION_FORM: ["session", "sign-out", "use"],
  RESERVATION_RESTAURANT: ["sign-out"],
  UPSELL_CHECKOUT_CONFIRMATION: ["session"],
  USER_PROFILE_MODEL: ["session"],
  WEB_MENU_SEARCH_DISABLE: ["session"],

  // The secure store
  APPLE_SIGN_IN_CREDENTIALS: [],
  /** The credentials for biometric sign-ins, which may stay after a sign-out. */
  APP_CRDS: ["use"],
  DISABLE_AUTO_LOGIN: [],
  IDENTITY_TOKENS: ["use"],
  LOGIN_FAILURE_ATTEMPTS: [],
} satisfies Record<string, Occasion[]>;

export type StorageKey = keyof typeof occasions;

/** The names as constants: `storageKeys.USER_PROFILE`. */
export const storageKeys = Object.fromEntries(
  Object.keys(occasions).map((name) => [name, name]),
) as { readonly [Name in StorageKey]: Name };

export const keysForgottenAt = (occasion: Occasion): string[] =>
  Object.entries<Occasion[]>(occasions)
    .filter(([, all]) => all.includes(occasion))
    .map(([name]) => name);
