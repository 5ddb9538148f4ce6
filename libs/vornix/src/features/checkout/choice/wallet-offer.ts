import { runInAction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import { getNoOfDaysBetween } from "vornix/foundation/dates";
import { getEnvProps } from "vornix/foundation/environment";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import type { Checkout } from "../checkout";
import { findAvailableWallets, type Wallets } from "../payment/wallets/available-wallets";

const { APPLE_PAY, GOOGLE_PAY, CREDIT_CARD, NONE } = OnlinePaymentTypes;

/** Returns the wallets that are allowed for an order this many days ahead. */
export function allowedWallets(
  attributes: AppAttributes["paymentFlagInfo"],
  checkout: CheckoutAttributes["paymentFlagInfo"],
  daysAhead: number,
  isDevelopment: boolean,
): Wallets {
  const isOn = (flag: "webApplePay" | "webGooglePay") =>
    isDevelopment || ((attributes?.[flag] ?? true) && (checkout?.[flag] ?? true));
  return {
    apple: daysAhead <= (attributes?.applePayThresholdDays ?? 0) && isOn("webApplePay"),
    google: daysAhead <= (attributes?.googlePayThresholdDays ?? 0) && isOn("webGooglePay"),
  };
}

/**
 * Returns the online payment type to preselect. An earlier choice is kept, unless it is a wallet
 * that isn't allowed any more.
 */
export function firstOnlineType(
  chosen: OnlinePaymentTypes,
  allowed: Wallets,
  available: Wallets,
  otherwise: OnlinePaymentTypes,
): OnlinePaymentTypes {
  const isWithdrawn =
    (chosen === APPLE_PAY && !allowed.apple) || (chosen === GOOGLE_PAY && !allowed.google);
  if (chosen !== NONE && !isWithdrawn) return chosen;
  if (available.apple) return APPLE_PAY;
  return available.google ? GOOGLE_PAY : otherwise;
}

/** Offers the wallets that are allowed and available, and preselects an online payment type. */
export function offerWallets(store: Checkout) {
  const { payment, rootStore, cartOrder, timeModel } = store;
  const isNewest = store.walletChecks.start();
  if (cartOrder?.orderType === ORDER_TYPES.CATERING_DELIVERY) {
    runInAction(() => {
      payment.isApplePayEnabled = false;
      payment.isGooglePayEnabled = false;
    });
    return;
  }
  const allowed = allowedWallets(
    store.appAttributes?.paymentFlagInfo,
    store.checkoutAttributes?.paymentFlagInfo,
    getNoOfDaysBetween(timeModel.restaurantNow, timeModel.ownTime),
    getEnvProps().NODE_ENV === "development",
  );
  if (allowed.apple || allowed.google) void askPhone(store, allowed, isNewest);
  else {
    const hasCards = payment.creditCards.length > 0;
    offer(store, allowed, allowed, rootStore.isMobile || hasCards ? NONE : CREDIT_CARD);
  }
}

/** Ignores the device's response if `offerWallets` has been called again meanwhile. */
async function askPhone(store: Checkout, allowed: Wallets, isNewest: () => boolean) {
  const available = await findAvailableWallets(store.payment, allowed);
  if (isNewest()) offer(store, allowed, available, store.rootStore.isMobile ? NONE : CREDIT_CARD);
}

function offer(
  { payment }: Checkout,
  allowed: Wallets,
  available: Wallets,
  otherwise: OnlinePaymentTypes,
) {
  runInAction(() => {
    payment.isApplePayEnabled = available.apple;
    payment.isGooglePayEnabled = available.google;
    // The underscored members hold the guest's choice even while it isn't in use. Setting
    // `activeOtherOptionTab` would deselect a saved card.
    if (payment._creditCards.some(({ isSelected }) => isSelected)) return;
    const chosen = payment._activeOtherOptionTab;
    payment.activeOtherOptionTab = firstOnlineType(chosen, allowed, available, otherwise);
  });
}
