export const SocialMediaType = {
  FACEBOOK: "facebook",
  GOOGLEPLUS: "googleplus",
  APPLE: "apple",
} as const;

/** Which answer of the servers last set the chosen pickup time. */
export const ERecentTimeSelectionFromAPI = {
  LOCATION_CONFIRMATION_API: "LOCATION_CONFIRMATION_API",
  SET_PICKUP_TIME_API: "SET_PICKUP_TIME_API",
  FETCH_TIME_API: "FETCH_TIME_API",
  SESSION_DETAILS: "SESSION_DETAILS",
} as const;
