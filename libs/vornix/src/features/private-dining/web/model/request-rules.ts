import { emailAddress, personName, phonePattern } from "vornix/core/account/account-rules";
import { hasText, t } from "vornix/foundation/texts";
import { number, object, string } from "yup";

const noEmail = "Please enter a valid email";
const noPhone = "Please enter a valid phone number";
const noCount = "This Field is mandatory";

/** Treats everything that isn't a number as 0. */
const count = number().transform((value) => (Number.isFinite(value) ? value : 0));

const partyFrom = (least: number) =>
  count
    .required(noCount)
    .min(least, `Party Size cannot be less than ${least}`)
    .max(999, "Party Size cannot be more than 999");

export const eventRules = () =>
  object({
    selectedDineInDate: string().trim().required("Please select date of visit."),
    selectedDineInTime: string().trim().required("Please select time of visit."),
    noOfGuests: count.when("$isGroupDiningSupported", ([takesGroups], guests) =>
      takesGroups
        ? guests
        : guests
            .required(noCount)
            .min(1, () =>
              t("error.private_dining.lessThanOneGuest", "Number of guests cannot be less than 1"),
            )
            .max(999, () =>
              t(
                "error.private_dining.moreThanLimitGuests",
                "Number of guests cannot be more than 999",
              ),
            ),
    ),
    selectedPurpose: string().trim().required("Please select the occasion."),
    selectedPartySize: count.when(
      ["$isGroupDiningSupported", "$doesSelectedRestaurantSupports10PartySize"],
      ([takesGroups, takesTen], party) => (takesGroups ? partyFrom(takesTen ? 10 : 30) : party),
    ),
  });

export const contactRules = () =>
  object({
    firstName: personName().trim(),
    lastName: personName().trim(),
    email: emailAddress().required(noEmail),
    phone: string()
      .trim()
      .when("$phoneCountryCode", ([country], phone) =>
        (country === "INT" ? phone : phone.matches(phonePattern, noPhone)).required(noPhone),
      ),
  });

export type EventField = keyof ReturnType<typeof eventRules>["fields"];
export type RequestField = EventField | keyof ReturnType<typeof contactRules>["fields"];

const textKeys: Partial<Record<string, string>> = {
  selectedDineInDate: "error.private_dining.invalidSelectedDineInDate",
  selectedDineInTime: "error.private_dining.invalidSelectedDineInTime",
  selectedPartySize: "error.private_dining.invalidNumberOfGuests",
  selectedPurpose: "error.private_dining.inavlidSelectedPurpose",
} satisfies Partial<Record<EventField, string>>;

/** Returns the brand's own error message for a field, if it has one. */
export function brandMessageFor(field: string): string | undefined {
  const key = textKeys[field];
  return key && hasText(key) ? t(key) : undefined;
}
