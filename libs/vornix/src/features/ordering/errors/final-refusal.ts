import { firstErrorOf } from "vornix/api/errors/first-error";

/** For these, the server's words say all, even when it names lines of the cart. */
const plainCodes = new Set(
  [405, 408, 416, 471, 473, 476, 477, 478, 479].map((number) => `CRT${number}`),
);

/** The kitchen needs more time than that; the guest is asked for another day. */
export const isTooSoon = (failure: unknown) => firstErrorOf(failure).code === "CRT499";

/** Whether a refused time leaves the guest no question to answer, so it is given up. */
export function isFinalRefusal(failure: unknown): boolean {
  const { code = "", unavailableItems } = firstErrorOf(failure);
  return !isTooSoon(failure) && (plainCodes.has(code) || !unavailableItems?.length);
}
