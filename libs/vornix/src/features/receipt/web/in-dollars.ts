/** An amount as receipts write it; nothing when there is none. */
export const inDollars = (amount: number | null | undefined) =>
  amount == null ? undefined : Number(amount).toFixed(2);
