/** Formats an amount with two decimals. Returns undefined if there is none. */
export const inDollars = (amount: number | null | undefined) =>
  amount == null ? undefined : Number(amount).toFixed(2);
