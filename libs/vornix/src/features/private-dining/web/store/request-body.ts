import moment from "moment";
import type { PrivateDining } from "../private-dining";

/** Returns the request's body. Fields that are undefined are not sent. */
export function requestBody(store: PrivateDining) {
  const { privateDiningModel: model, restaurantNumber } = store;
  const { eclubOption } = model;
  return {
    restaurantNum: restaurantNumber,
    userDetail: {
      firstName: model.firstName,
      lastName: model.lastName,
      email: model.email,
      phoneNumber: model.phone,
      dateOfBirth: birthday(model.dob),
    },
    subscription: eclubOption ? subscription(store) : undefined,
    timeSlot: {
      reservationTime: model.selectedDineInTime,
      reservationDate: moment(model.selectedDineInDate).format("MM/DD/YYYY"),
    },
    partySize: Number.parseInt(partySize(store), 10),
    comments: model.specialRequests || undefined,
    companyName: model.company || undefined,
    purpose: model.selectedPurpose,
    privateDiningCheck: "Single-Check",
    eclubOptin: eclubOption,
  };
}

export const partySize = ({ privateDiningModel: model }: PrivateDining): string =>
  model.isGroupDiningSupported ? model.selectedPartySize : model.noOfGuests;

function birthday(dob: string | undefined) {
  if (!dob) return undefined;
  const [dobMonth, dobDay, dobYear] = dob.split("/").map((part) => Number.parseInt(part, 10));
  return { dobDay, dobMonth, dobYear };
}

function subscription({ privateDiningModel: model }: PrivateDining) {
  const brand = model.appAttributes?.currentConceptCode ?? "";
  return {
    type: "subscription",
    preferenceName: brand,
    signupSource: `${brand.toLowerCase()}_private_dining`,
    subscriptionStatus: "P",
    secondarySubscriptions: model.secondarySubscriptions,
  };
}
