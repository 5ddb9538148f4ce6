import type { Instant } from "./time-kinds";

const MINUTE = 60_000;

/** By how many milliseconds the phone's clock is ahead. */
let lead = 0;

/** Takes the time from an answer of the services. Less than a minute may be the answer's way to the phone. */
export function readServicesClock(date: string) {
  const difference = Date.now() - Date.parse(date);
  lead = Math.abs(difference) >= MINUTE ? difference : 0;
}

/** The present moment, in milliseconds, also on a phone whose own clock goes wrong. */
export const servicesNow = (): Instant<number> => Date.now() - lead;
