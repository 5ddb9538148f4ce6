/** The two amounts of a payment, in cents. */
export interface AuthAndTip {
  auth: number;
  tip: number;
}

/** The authorisation, in cents, if the tip is larger than the payment. */
const leastAuth = 1;

export function splitPayment(amount: number, tipShare: number): AuthAndTip {
  const tip = amount * tipShare > amount ? amount - leastAuth : Math.round(amount * tipShare);
  return { auth: amount - tip, tip };
}

/** What is left for a card, a wallet or the restaurant after the gift cards have paid. */
export function remainingPayment(due: AuthAndTip, paid: AuthAndTip): AuthAndTip {
  const auth = due.auth - paid.auth;
  const tip = due.tip - paid.tip;
  return auth >= 0 ? { auth, tip } : { auth: leastAuth, tip: tip + auth - leastAuth };
}
