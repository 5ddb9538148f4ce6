import type { DateValue } from "./dates";

/*
 * A date is either an instant, or a restaurant's local time expressed in the device's time zone.
 * Both are numbers or dates, and differ by hours for a guest in another time zone, so these types
 * keep them apart. An unmarked date, such as a guest's choice in a calendar, is accepted as either.
 */

declare const kind: unique symbol;
type Kind<K> = { readonly [kind]?: K };

/** A point in time. `time-zones.ts` converts instants to clock times. */
export type Instant<T extends DateValue = DateValue> = T & Kind<"instant">;
export type ClockTime<T extends DateValue = DateValue> = T & Kind<"clock time">;

declare global {
  interface DateConstructor {
    new (): Instant<Date>;
    new <K = never>(time: number & Kind<K>): Date & Kind<K>;
    now(): Instant<number>;
  }
}
