import type { PhoneDetail } from "vornix/api/types/restaurant-types";

/** Returns the phone of a type, such as "Primary", or null if there is none. */
export const phoneOfType = (phones: readonly PhoneDetail[] | null | undefined, wanted: string) =>
  phones?.find(({ type }) => type === wanted) ?? null;
