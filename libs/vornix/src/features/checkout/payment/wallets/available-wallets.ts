import { handle } from "vornix/foundation/handle";
import { withinTime } from "vornix/foundation/timing";
import type { Payment } from "../payment";

export interface Wallets {
  apple: boolean;
  google: boolean;
}

const checkTimeout = 10_000;

/**
 * Checks which of the allowed wallets are available on the device. A failed check counts as "no".
 */
export async function findAvailableWallets(payment: Payment, allowed: Wallets): Promise<Wallets> {
  const { rootStore } = payment;
  const { platformUtil } = rootStore;
  const ask = async (isAllowed: boolean, question: () => Promise<boolean>) => {
    if (!isAllowed) return false;
    const [, answer] = await handle(withinTime(question(), checkTimeout));
    return Boolean(answer);
  };
  const answers = Promise.all([
    ask(allowed.apple, () =>
      platformUtil.canMakeApplePayPayment(payment.applePayPaymentMerchantId),
    ),
    ask(allowed.google, () =>
      platformUtil.canMakeGooglePayPayment(payment.googlePayIsReadyToPayRequest),
    ),
  ]);
  const [apple, google] = await rootStore.cover(answers);
  return { apple, google };
}
