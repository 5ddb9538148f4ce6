import type { UserProfile } from "vornix/api/types/user-types";
import type { SignUpModel } from "../account/sign-up-model";
import { birthdayParts } from "../user/birthday";
import type { JoinEclubModel } from "./join-eclub-model";

export function guestOfForm(form: JoinEclubModel, profile: UserProfile | null) {
  const phone = profile?.phones?.find(({ phoneType = "" }) =>
    ["Mobile", "Home", "Business"].includes(phoneType),
  );
  return {
    firstName: form.firstName,
    lastName: form.lastName,
    email: form.email,
    address: { postalCode: postalCode(form.zipCode) },
    ...birthday(form.dob),
    preferredRestaurant: form.preferredLocationDetails?.restaurantNumber,
    phoneNumber: phone?.phoneNumber,
    phonetype: phone?.phoneType,
  };
}

export const guestOfNewAccount = (form: SignUpModel, profile: UserProfile | null) => ({
  ...birthday(form.dob),
  preferredRestaurant: wholeNumber(form.restaurantDetails.restaurantNum),
  email: profile?.login || undefined,
});

function birthday(date: string | Date | null) {
  const { month, day, year } = birthdayParts(date);
  return { dobMonth: wholeNumber(month), dobDay: wholeNumber(day), dobYear: wholeNumber(year) };
}

const wholeNumber = (text: string | number | undefined) =>
  text ? Number.parseInt(String(text), 10) : undefined;

/** Returns a number if possible. A code with a leading zero or a letter stays text. */
const postalCode = (code: string) => (String(Number(code)) === code ? Number(code) : code);
