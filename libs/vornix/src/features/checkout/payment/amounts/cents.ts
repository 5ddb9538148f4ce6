/** The services send and take dollars; sums are made in whole cents, so that none gets lost. */
export const toCents = (dollars: number | string | null | undefined): number =>
  Math.round(Number(dollars || 0) * 100) || 0;

export const toDollars = (cents: number): number => cents / 100;
