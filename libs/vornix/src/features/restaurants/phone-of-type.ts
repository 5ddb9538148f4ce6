import type { PhoneDetail } from "vornix/api/types/restaurant-types";

/** A restaurant's "Primary" phone, say; null when it has none of the type. */
export const phoneOfType = (phones: readonly PhoneDetail[] | null | undefined, wanted: string) =>
  phones?.find(({ type }) => type === wanted) ?? null;
