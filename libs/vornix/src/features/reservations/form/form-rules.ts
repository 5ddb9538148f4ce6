import {
  emailAddress,
  mandatory,
  personName,
  phoneNumber,
} from "vornix/core/account/account-rules";
import { type FieldErrors, fieldErrors } from "vornix/core/forms/field-errors";
import { hasText, t } from "vornix/foundation/texts";
import { number, object, string } from "yup";

const noPartySize = "Please Enter your Party-size";

const rules = () =>
  object({
    firstName: personName().trim(),
    lastName: string().trim().required(mandatory),
    email: emailAddress().required(mandatory),
    noOfGuests: number().typeError(noPartySize).required(mandatory).moreThan(0, noPartySize),
    phoneNumber: phoneNumber().required(mandatory),
    reservationTime: string().trim().required(mandatory),
  });

type CheckedField = keyof ReturnType<typeof rules>["fields"];

const textKeys: Record<CheckedField, string> = {
  firstName: "error.reserve_table.invalidFirstName",
  lastName: "error.reserve_table.invalidLastName",
  email: "error.reserve_table.invalidEmail",
  noOfGuests: "error.reserve_table.invalidGuestSize",
  phoneNumber: "error.reserve_table.invalidMobileNumber",
  reservationTime: "error.reserve_table.invalidResTime",
};

/** Returns the brand's own error message for a field, if it has one. */
export function brandMessageFor(field: string): string | undefined {
  const key = textKeys[field as CheckedField];
  return key && hasText(key) ? t(key) : undefined;
}

export function formErrors(form: object): FieldErrors<CheckedField> {
  const errors = fieldErrors(rules, form);
  for (const field of Object.keys(errors) as CheckedField[]) {
    errors[field] = brandMessageFor(field) || errors[field];
  }
  return errors;
}
