import type { DateValue } from "./dates";

/**
 * A date is either an instant, or what a restaurant's clock shows, laid on the device's. Both look
 * alike, and differ by hours for a guest in another time zone, so the type check keeps them apart.
 * One that nobody has marked, such as a guest's choice in a calendar, passes for either.
 */
declare const kind: unique symbol;
type Kind<K> = { readonly [kind]?: K };

/** `time-zones.ts` makes clock times of instants. */
export type Instant<T extends DateValue = DateValue> = T & Kind<"instant">;
export type ClockTime<T extends DateValue = DateValue> = T & Kind<"clock time">;

declare global {
  interface DateConstructor {
    new (): Instant<Date>;
    new <K = never>(time: number & Kind<K>): Date & Kind<K>;
    now(): Instant<number>;
  }
}
