import { t } from "vornix/foundation/texts";
import type { Reservation } from "../reservation";
import { bookedDay, bookedTime } from "./table-times";

/** What the service is sent for a new table. A change names its reservation besides. */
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
    // Who doesn't want the brand's own news has not asked for that of the others either.
    secondarySubscriptions: model.eclubOption ? model.secondarySubscriptions : [],
    signupSource: isApp
      ? t("reservation.signup_source_app", `${code}_dovu_reservation`)
      : t("reservation.signup_source", `${code}_signup_reservation`),
  };
}
