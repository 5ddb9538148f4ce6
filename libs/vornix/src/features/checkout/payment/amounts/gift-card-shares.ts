import { type AuthAndTip, splitPayment } from "./auth-and-tip";

interface GiftCardShare extends AuthAndTip {
  used: number;
}

/**
 * Returns what each gift card pays, in cents. Each card pays as much as it can before the next one
 * is used.
 */
export function shareAmongGiftCards(balances: number[], due: AuthAndTip): GiftCardShare[] {
  const total = Math.max(due.auth + due.tip, 0);
  const tipShare = total ? due.tip / total : 0;
  let covered = 0;
  return balances.map((balance) => {
    const used = Math.min(Math.max(balance, 0), total - covered);
    const before = splitPayment(covered, tipShare);
    covered += used;
    if (tipShare > 1) return { used, ...splitPayment(used, tipShare) };
    // Rounding the running sum keeps rounding errors from adding up.
    const after = splitPayment(covered, tipShare);
    return { used, auth: after.auth - before.auth, tip: after.tip - before.tip };
  });
}
