import type { Instant } from "./time-kinds";

const MINUTE = 60_000;

/** How many milliseconds the phone's clock is ahead of the services' clock. */
let clockLead = 0;

/**
 * Reads the time from a response of the services. Ignores differences below a minute, which may be
 * the response's delay.
 */
export function readServicesClock(date: string) {
  const difference = Date.now() - Date.parse(date);
  clockLead = Math.abs(difference) >= MINUTE ? difference : 0;
}

/** The current time in milliseconds, corrected if the phone's clock is wrong. */
export const servicesNow = (): Instant<number> => Date.now() - clockLead;

/** Returns what the phone's clock shows at the instant, for timers that the phone runs by itself. */
export const onPhoneClock = (instant: Instant<number>) => instant + clockLead;
