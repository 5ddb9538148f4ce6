import moment from "moment";

const format = "MM/DD/YYYY";

/** A birthday's parts as texts, from a date or from "MM/DD/YYYY"; what is missing is left out. */
export function birthdayParts(birthday: string | Date | null | undefined) {
  const text = birthday instanceof Date ? moment(birthday).format(format) : birthday;
  const [month, day, year] = text?.split("/") ?? [];
  return { month: month || undefined, day: day || undefined, year: year || undefined };
}
