import moment from "moment";

/**
 * Converts days, counted from today, to a text such as "1 month 14 days". A text that ends with
 * years or months has a trailing space.
 */
export function describeLookupPeriod(days: number): string {
  const start = moment();
  const end = start.clone().add(days, "days");
  const take = (unit: "year" | "month" | "day") => {
    const count = end.diff(start, unit);
    start.add(count, unit);
    if (count === 0) return "";
    return `${count} ${unit}${count === 1 ? "" : "s"}`;
  };
  const [years, months, rest] = [take("year"), take("month"), take("day")];
  return `${years && `${years} `}${months && `${months} `}${rest}`;
}
