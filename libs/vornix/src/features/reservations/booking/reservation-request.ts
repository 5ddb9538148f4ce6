import { t } from "vornix/foundation/texts";
import type { Reservation } from "../reservation";
import { bookedDay, bookedTime } from "./table-times";

/**
 * Returns the request's body for a new table, or for a change if there is a confirmation number.
 */
export function reservationRequest(store: Reservation, confirmationNumber?: string | null) {
  const { reservationModel: model } = store;
  return {
    reservationInfo: {
      ...(confirmationNumber && { confirmationNumber }),
      restaurantNum: store.restaurantNumber,
      eclubOptin: model.eclubOption,
      subscription: subscription(store),
      userDetail: {
        firstName: model.firstName.trim(),
        lastName: model.lastName.trim(),
        dob: model.dob ?? "",
        phone: model.phoneNumber,
        email: model.email,
      },
      timeSlot: { reservationDate: bookedDay(model), reservationTime: bookedTime(model) },
      partySize: Number(model.noOfGuests),
      eventInfo: {
        specialRequests: model.showSpecialRequests ? model.specialRequestsText : "",
        isFirstTime: model.isFirstTime,
        isFirstTimeAtLocation: model.isFirstTimeAtLocation,
        isBusiness: model.reservationTypeIsBusiness ?? null,
      },
      seatingType: model.selectedSeatingOption,
    },
  };
}

function subscription({ isApp, appAttributes, reservationModel: model }: Reservation) {
  const brand = appAttributes?.currentConceptCode ?? "";
  const code = brand.toLowerCase();
  return {
    type: "subscription",
    preferenceName: brand.toUpperCase(),
    subscriptionStatus: "P",
    // The other brands' clubs are offered only to guests who want the brand's own news.
    secondarySubscriptions: model.eclubOption ? model.secondarySubscriptions : [],
    signupSource: isApp
      ? t("reservation.signup_source_app", `${code}_dovu_reservation`)
      : t("reservation.signup_source", `${code}_signup_reservation`),
  };
}
