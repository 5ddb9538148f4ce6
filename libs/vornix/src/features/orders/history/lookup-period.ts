import moment from "moment";

/**
 * So many days from today on as a length of time: "1 month 14 days". Texts go on behind it: years
 * and months end in a blank.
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
