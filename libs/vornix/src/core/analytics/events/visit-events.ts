import {
  event,
  eventWithData,
  eventWithoutData,
  fault,
  formEvent,
  type Id,
  type Text,
} from "./event";

const textOrNull = (value?: Id) => (value ? String(value) : null);

/** Events of reservations, the waitlist and the curbside check-in. */
export const visitEvents = {
  dispatchReservationStartEvent: eventWithData("ReservationStart"),
  dispatchReservationSubmitEvent: eventWithData("ReservationSubmit"),
  dispatchReservationCompleteEvent: eventWithData("ReservationComplete"),
  dispatchReservationChangeLocationEvent: eventWithData("ReservationChangeLocation"),
  dispatchReservationInformationEvent: eventWithoutData("ReservationInformation"),
  dispatchReservationCancelEvent: eventWithData("ReservationCancel"),
  dispatchReservationConfirmationEvent: eventWithData("ReservationConfirmation"),
  dispatchEditReservationConfirmationEvent: eventWithData("EditReservation"),
  dispatchReservationTimeNotAvailableEvent: eventWithData("ReservationTimeNotAvailable"),
  dispatchReservationTimeNotAvailable: (
    reservationLocation?: Id,
    reservationTime?: Text,
    reservationDate?: Text,
    reservationGuests?: Id,
    userProfileId?: Id,
  ) =>
    event("ReservationTimeNotAvailable", {
      reservationLocation: textOrNull(reservationLocation),
      reservationTime,
      reservationDate,
      reservationGuests: textOrNull(reservationGuests),
      userProfileId,
    }),
  dispatchReservationErrorEvent: fault,
  dispatchCallForVIPReservationEvent: eventWithoutData("generalClick"),
  dispatchReservations: (
    reservationType?: Text,
    reservationLocation?: Id,
    reservationTime?: Text,
    reservationGuests?: Id,
    reservationOccasion?: Text,
    reservationDate?: Text,
    dayOfWeek?: Text,
    reservationPurpose?: Text,
  ) =>
    formEvent("Reservations", {
      reservationType,
      reservationLocation,
      reservationTime,
      reservationGuests,
      reservationOccasion,
      reservationDate,
      dayOfWeek,
      reservationPurpose,
    }),

  dispatchWaitlistComplete: (waitTime?: Text, partySize?: Id, waitlist_token?: Id, restNum?: Id) =>
    event("waitlistComplete", { waitTime, partySize, waitlist_token, restNum }),
  dispatchWaitlistPartyUpdate: (waitTime?: Text, partySize?: Id, waitlist_token?: Id) =>
    event("waitlistPartyUpdate", { waitTime, partySize, waitlist_token }),
  dispatchWLErrorEvent: fault,

  dispatchPermissionsForGeoDetect: (
    pushEnabled?: boolean,
    LocationServiceEnabled?: Text,
    restNum?: Id,
  ) =>
    event("PermissionsForGeoDetect", {
      pushNotificationEnabled: pushEnabled ? "true" : "false",
      LocationServiceEnabled,
      restNum,
    }),
  dispatchPushNotificationEnabled: () =>
    event("CurbsideCheckin", { pushNotificationEnabled: "true" }),
  dispatchCurbsideCheckinEvent: (pageName?: Text, checkIn?: object) =>
    event("PageView", { pageName, ...checkIn }),
  dispatchCurbsideCheckinErrorEvent: (pageName?: Text, checkIn?: object) =>
    event("ErrorPage", { pageName, ...checkIn }),
  dispatchCurbsideCTAClick: eventWithData("curbsideCheckInCTAClick"),
};
