/** The state of a restaurant's waitlist. */
export const WAITLIST_STATUS_TYPES = {
  UNAVAILABLE: "UNAVAILABLE",
  LONGER_WAIT: "LONGER_WAIT",
  AVAILABLE: "AVAILABLE",
  NOT_AVAILABLE_FOR_THIS_LOCATION: "NOT_AVAILABLE_FOR_THIS_LOCATION",
  RESERVATION_ENABLED: "RESERVATION_ENABLED",
  NO_WAIT: "NO_WAIT",
  RESTRICT_WAIT: "RESTRICT_WAIT",
} as const;
export type WaitlistStatusType = keyof typeof WAITLIST_STATUS_TYPES;

/** How soon a new restaurant opens. */
export const NRO_STATUS_TYPES = {
  ALREADY_OPEN: 0,
  THRESHOLD_UNDEFINED: 1,
  OPENS_BEFORE_THRESHOLD: 2,
  OPENS_AFTER_THRESHOLD: 3,
} as const;

/**
 * Ids of buttons on a restaurant's page. The setting `actionButtonsOrder` lists them in the order in
 * which the buttons are shown.
 */
export const ACTION_BUTTON_TYPES = {
  VIEW_MENU_BTN: "label.restdetails.actionbuttons.viewmenu",
  ORDER_AHEAD_BTN: "button.rc.pre_order_dine_in",
  APPLY_NOW_BTN: "label.restdetails.actionbuttons.applynow",
  HAPPY_HOUR_BTN: "label.restdetails.actionbuttons.happyhour",
  LIVE_MUSIC_BTN: "label.restdetails.actionbuttons.livemusic",
  PRIVATE_DINING_BTN: "label.restdetails.actionbuttons.privatedining",
  ORDER_NOW_BTN: "label.restdetails.actionbuttons.orderfromhere",
} as const;

export const WEB_LOCATION_SEARCH_TAB_NAMES = { NEARBY: 0, MY_LOCATIONS: 1 } as const;
export const WEB_LOCATION_SEARCH_THREE_TAB_NAMES = { NEARBY: 0, FAVORITES: 1, RECENT: 2 } as const;

export const PrivateDiningRequestFormTabs = {
  EventDetails: "EventDetails",
  ContactDetails: "ContactDetails",
  ReviewDetails: "ReviewDetails",
} as const;
export type PrivateDiningRequestFormTabs = keyof typeof PrivateDiningRequestFormTabs;
