/** The parts of the form. The model holds the open one, and the one that an error belongs to. */
export const ReservationSelectedCTA = {
  DATE: 0,
  GUESTS: 1,
  PREFFERED_TIME: 2,
  /** The free times. This part is open by default. */
  AVAILBALE_SLOTS: 3,
  DOB: 4,
  SPECIAL_REQUESTS: 5,
  /** Asks parties that are too large for the form to call the restaurant. */
  MAX_GUESTS: 6,
  SEATING_OPTION: 7,
} as const;
export type ReservationSelectedCTA =
  (typeof ReservationSelectedCTA)[keyof typeof ReservationSelectedCTA];

/** Sections that the reserve button scrolls to on web pages. */
export const ReservationBoxRefs = {
  PROFILE_CARD_REF: "PROFILE_CARD_REF",
  RESERVATION_TIME_REF: "RESERVATION_TIME_REF",
  RESERVATION_SEATING_OPTION_REF: "RESERVATION_SEATING_OPTION_REF",
} as const;
export type ReservationBoxRefs = keyof typeof ReservationBoxRefs;
