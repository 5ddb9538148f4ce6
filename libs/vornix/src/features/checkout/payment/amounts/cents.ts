/**
 * The services use dollars. Convert them to whole cents before adding, to avoid rounding errors.
 */
export const toCents = (dollars: number | string | null | undefined): number =>
  Math.round(Number(dollars || 0) * 100) || 0;

export const toDollars = (cents: number): number => cents / 100;
