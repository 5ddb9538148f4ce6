import { firstErrorOf } from "vornix/api/errors/first-error";

/** For these codes, `describeTimeError` ignores the cart lines that the failure names. */
const plainCodes = new Set(
  [405, 408, 416, 471, 473, 476, 477, 478, 479].map((number) => `CRT${number}`),
);

/** True if the order can't be ready today. */
export const isTooSoon = (failure: unknown) => firstErrorOf(failure).code === "CRT499";

/** True if the dialog about a rejected time only shows a message. */
export function isFinalRefusal(failure: unknown): boolean {
  const { code = "", unavailableItems } = firstErrorOf(failure);
  return !isTooSoon(failure) && (plainCodes.has(code) || !unavailableItems?.length);
}
