/** Keeps "PM" beside its hour where a line ends. */
export const keepHour = (time: string) => time.replace(/ (?=[ap]m)/i, "\u00a0");

/**
 * The two lines in which the narrow bar says a time: "Today, Mar 5th, 07:30 pm" is "Today, Mar 5th"
 * and " 07:30 pm".
 */
export function timeParts(text = ""): string[] {
  if (!text) return [];
  const [day, date, time] = text.split(",");
  return [date ? `${day},${date}` : day, ...(time ? [keepHour(time)] : [])];
}
