import { runInAction } from "mobx";
import type { TableCheck } from "vornix/api/types/check-types";
import {
  findAvailableWallets,
  type Wallets,
} from "vornix/features/checkout/payment/wallets/available-wallets";
import { getEnvProps } from "vornix/foundation/environment";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import type { MobilePay } from "../mobile-pay";

const { APPLE_PAY, GOOGLE_PAY, CREDIT_CARD, PAYPAL, NONE } = OnlinePaymentTypes;

/** Offers Apple Pay and Google Pay if they are available, and selects one of them. */
export async function offerWallets(store: MobilePay, check: TableCheck) {
  const { payment } = store;
  const isNewest = store.walletChecks.start();
  const { mpayApplePay, mpayGooglePay } = check.paymentFlagInfo ?? {};
  const isDevelopment = getEnvProps().NODE_ENV === "development";
  const allowed = {
    apple: isDevelopment || mpayApplePay !== false,
    google: isDevelopment || mpayGooglePay !== false,
  };
  payment.subTotalWithoutItemDiscount = check.order?.subTotal?.value;
  if (!allowed.apple && !allowed.google) {
    const chosen = payment._activeOtherOptionTab;
    offer(store, allowed, chosen === CREDIT_CARD || chosen === PAYPAL ? chosen : NONE);
    return;
  }
  const available = await findAvailableWallets(payment, allowed);
  if (!isNewest()) return;
  offer(store, available, available.apple ? APPLE_PAY : available.google ? GOOGLE_PAY : NONE);
}

const offer = ({ payment }: MobilePay, { apple, google }: Wallets, chosen: OnlinePaymentTypes) =>
  runInAction(() => {
    payment.isApplePayEnabled = apple;
    payment.isGooglePayEnabled = google;
    payment.activeOtherOptionTab = chosen;
  });
