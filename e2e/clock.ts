/**
 * Sets the clock of a page or of the tests ahead. Restaurants close at night and on holidays, and
 * the tests must pass at any time.
 */
export function setClockAhead(by: number) {
  const now = () => RealDate.now() + by;
  const RealDate = Date;
  globalThis.Date = new Proxy(RealDate, {
    construct: (date, given, target) =>
      Reflect.construct(date, given.length ? given : [now()], target),
    apply: () => new RealDate(now()).toString(),
    get: (date, key) => (key === "now" ? now : Reflect.get(date, key)),
  });
}

/**
 * Returns 5:26 PM on a Wednesday in May. In Orlando, the first pickup time has just become 6:00 PM,
 * so it won't pass soon.
 */
export function quietAfternoon(): Date {
  const day = new Date(new Date().getFullYear() + 1, 4, 8, 17, 26);
  while (day.getDay() !== 3) day.setDate(day.getDate() + 1);
  return day;
}
