/** The part of the form that the guest is at, which is also what an error of the form belongs to. */
export const ReservationSelectedCTA = {
  DATE: 0,
  GUESTS: 1,
  PREFFERED_TIME: 2,
  /** The free times are shown: where the form rests. */
  AVAILBALE_SLOTS: 3,
  DOB: 4,
  SPECIAL_REQUESTS: 5,
  /** The party is too large to be booked here, and the form is closed. */
  MAX_GUESTS: 6,
  SEATING_OPTION: 7,
} as const;
export type ReservationSelectedCTA =
  (typeof ReservationSelectedCTA)[keyof typeof ReservationSelectedCTA];

/** Sections that the reserve button can bring into view. */
export const ReservationBoxRefs = {
  PROFILE_CARD_REF: "PROFILE_CARD_REF",
  RESERVATION_TIME_REF: "RESERVATION_TIME_REF",
  RESERVATION_SEATING_OPTION_REF: "RESERVATION_SEATING_OPTION_REF",
} as const;
export type ReservationBoxRefs = keyof typeof ReservationBoxRefs;
