import { runInAction } from "mobx";
import { Logger } from "vornix/foundation/logger";
import {
  FallbackReasonCode,
  OnlinePaymentTypes,
  PaymentMethods,
} from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import type { Checkout } from "../checkout";

const { APPLEPAY_KV_FAILURE, GOOGLEPAY_KV_FAILURE } = FallbackReasonCode;

/** The status of a wallet's sheet after a cancellation or a failure. */
export interface SheetStatus {
  statusCode?: string;
  statusMessage?: string;
}

/** Places the order with payment at the restaurant, after a failed online payment. */
export function payAtRestaurantInstead(store: Checkout, reason: FallbackReasonCode) {
  const { payment } = store;
  runInAction(() => {
    payment.fallbackReasonCode = reason;
    payment.activePaymentTab = PaymentMethods.PAY_AT_RESTAURANT;
    payment.activeOtherOptionTab = OnlinePaymentTypes.NONE;
  });
  void store.submitOrder(false);
}

/** Shows that a wallet can't pay. Offers to pay at the restaurant, except for to-go deliveries. */
export function offerPayAtRestaurant(
  store: Checkout,
  walletName: string,
  fallbackReason: FallbackReasonCode,
  reason = "",
) {
  const { payment, appMessages, isToGoDelivery } = store;
  const apology = `Unfortunately, We are unable to process ${walletName} Payments right now.`;
  const offer = isToGoDelivery
    ? t(
        "label.smart_pay_failure_message_no_pay_at_rest",
        `${apology} Please try with a different payment method.`,
        [walletName],
      )
    : t("label.smart_pay_failure_message", `${apology} Would you like to Pay at Restaurant?`, [
        walletName,
      ]);
  appMessages.showError(walletName, `${reason} ${offer}`.trim(), [], {
    undismissible: true,
    ...(isToGoDelivery
      ? { okBtnText: "Ok" }
      : {
          okBtnText: "Yes, Place Order",
          okBtnOnClick: () => payAtRestaurantInstead(store, fallbackReason),
          cancelBtnText: "Cancel",
          cancelBtnOnClick: () => {
            payment.fallbackReasonCode = "";
          },
        }),
  });
}

const cancels = {
  "Apple Pay": { failure: APPLEPAY_KV_FAILURE, key: "checkout.applyPayCancelled" },
  "Google Pay": { failure: GOOGLEPAY_KV_FAILURE, key: "checkout.googlePayCancelled" },
};

/**
 * Called when the guest cancels the sheet of Apple Pay or Google Pay. If `fallbackReasonCode` is
 * the wallet's failure, suggests another way to pay.
 */
export function afterCancel(store: Checkout, wallet: keyof typeof cancels) {
  const { failure, key } = cancels[wallet];
  if (store.payment.fallbackReasonCode === failure) {
    offerPayAtRestaurant(store, wallet, failure);
    return;
  }
  store.appMessages.showError(
    t(`${key}.title`, wallet),
    t(`${key}.message`, `${wallet} cancelled. Please try again.`),
  );
}

export function afterPayPalCancel({ appMessages }: Checkout, status?: SheetStatus) {
  logStatus("PayPal cancelled", status);
  appMessages.showError(
    t("checkout.payPalPaymentCancelled.title", "PayPal"),
    t("checkout.payPalPaymentCancelled.message", "PayPal payment cancelled. Please try again."),
  );
}

/** Logs only the status code and its message. */
export function logStatus(event: string, { statusCode, statusMessage }: SheetStatus = {}) {
  Logger.log(`${event}: ${statusCode} ${statusMessage}`);
}
