import moment from "moment";

const format = "MM/DD/YYYY";

/** Splits a birthday, given as a date or as "MM/DD/YYYY". Missing parts are undefined. */
export function birthdayParts(birthday: string | Date | null | undefined) {
  const text = birthday instanceof Date ? moment(birthday).format(format) : birthday;
  const [month, day, year] = text?.split("/") ?? [];
  return { month: month || undefined, day: day || undefined, year: year || undefined };
}
