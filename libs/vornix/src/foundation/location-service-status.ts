/** The level of the location permission. */
export const LocationServiceStatus = {
  NEVER: "Never",
  ASK_NEXT_TIME: "Ask next time",
  WHILE_USING_THE_APP: "While using the app",
  ALWAYS: "Always",
} as const;
export type LocationServiceStatus =
  (typeof LocationServiceStatus)[keyof typeof LocationServiceStatus];
