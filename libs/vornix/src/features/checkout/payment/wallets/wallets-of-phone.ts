import { runInAction } from "mobx";
import { handle } from "vornix/foundation/handle";
import { withinTime } from "vornix/foundation/timing";
import type { Payment } from "../payment";

/** Whether a guest may pay with Apple Pay, and whether with Google Pay. */
export interface Wallets {
  apple: boolean;
  google: boolean;
}

const longestThought = 10_000;

/**
 * Asks the phone which of the allowed wallets it has. The app is busy meanwhile; a question that
 * fails means "no".
 */
export async function walletsOfPhone(payment: Payment, allowed: Wallets): Promise<Wallets> {
  const { rootStore } = payment;
  const { platformUtil } = rootStore;
  const ask = async (isAllowed: boolean, question: () => Promise<boolean>) => {
    if (!isAllowed) return false;
    const [, answer] = await handle(withinTime(question(), longestThought));
    return Boolean(answer);
  };
  rootStore.refreshInProgress = true;
  const [apple, google] = await Promise.all([
    ask(allowed.apple, () =>
      platformUtil.canMakeApplePayPayment(payment.applePayPaymentMerchantId),
    ),
    ask(allowed.google, () =>
      platformUtil.canMakeGooglePayPayment(payment.googlePayIsReadyToPayRequest),
    ),
  ]);
  runInAction(() => {
    rootStore.refreshInProgress = false;
  });
  return { apple, google };
}
