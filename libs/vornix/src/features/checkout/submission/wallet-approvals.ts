import type { PayPalApproval } from "vornix/core/platform-util";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES } from "vornix/foundation/delivery-error-codes";
import { ERRORS } from "vornix/foundation/errors";
import { handle } from "vornix/foundation/handle";
import { FallbackReasonCode, OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import type { Checkout } from "../checkout";
import { showPaymentNotSent } from "../payment/agreed-payment";
import { readReason } from "../payment/wallets/read-reason";
import type { WalletResult } from "../payment/wallets/wallet-results";
import { setPickupTime } from "../times/set-pickup-time";
import { soldOutCode } from "./refusals";
import type { SubmitResult } from "./submit-result";

/** The result that Google Pay expects after its approval has been used. */
export interface GooglePayOutcome {
  transactionState: "SUCCESS" | "ERROR";
  error?: { reason: "OTHER_ERROR"; message: string; intent: "PAYMENT_AUTHORIZATION" };
}

/** The services' codes for a wallet that can't pay now. */
const walletFailures = ["KRV-100", "KRV-102", "KRV-103", "KRV-104", "PaymentService-614"];

export const isWalletFailure = (faultCode?: string) => walletFailures.includes(faultCode ?? "");

/** Prefers the service's own code. The app's code can be the same for many of them. */
const codeOf = ({ serverCode, faultCode }: SubmitResult) => serverCode || faultCode;

/**
 * Returns whether the wallet's approval may be used. It may not if the guest has chosen another
 * payment method meanwhile, unless the order has been submitted already.
 */
function isWanted({ payment, orderGate, cartOrder }: Checkout, wallet: OnlinePaymentTypes) {
  return payment.activeOtherOptionTab === wallet || orderGate.resultOf(cartOrder?.orderId) !== null;
}

const wallets = {
  "Apple Pay": {
    option: OnlinePaymentTypes.APPLE_PAY,
    approval: "applePayAuthorization",
    key: "checkout.applePay",
  },
  "Google Pay": {
    option: OnlinePaymentTypes.GOOGLE_PAY,
    approval: "googlePayAuthorization",
    key: "checkout.googlePay",
  },
} as const;

/**
 * Places the order with a wallet's approval. If that fails, the approval is dropped, so that it
 * can't pay for anything else later.
 */
async function orderWith(
  store: Checkout,
  wallet: keyof typeof wallets,
  approved: WalletResult | null | undefined,
  setsTimeFirst: boolean,
): Promise<SubmitResult | "NOT_APPROVED" | "NO_TIME"> {
  const { payment, appMessages } = store;
  const { option, approval, key } = wallets[wallet];
  if (!approved || !isWanted(store, option)) {
    payment[approval] = null;
    const message = `${wallet} authorization failed. Please try again.`;
    appMessages.showError(
      t(`${key}Failed.title`, wallet),
      t(`${key}AuthorizationFailed.message`, message),
    );
    return "NOT_APPROVED";
  }
  payment[approval] = approved;
  const hasTime = !setsTimeFirst || (await setPickupTime(store));
  const result = hasTime ? await store.submitOrder(false) : "NO_TIME";
  if (result === "NO_TIME" || result.status === "ERROR") payment[approval] = null;
  return result;
}

/** Failures that have nothing to do with the wallet, and are shown elsewhere. */
const obstacles: (string | undefined)[] = [
  "sessionExpired",
  "FORM_INVALID",
  "CAPACITY_ERROR",
  "ORDER_MOVED",
  soldOutCode,
  TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES.QUOTE_EXPIRED,
  TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES.CHECK_NOT_FOUND_BY_ORDER_ID_OR_SESSION_ERROR,
];

/** Resolves to true if the sheet should show success. */
export async function payByApplePay(
  store: Checkout,
  approved: WalletResult | null | undefined,
  setsTimeFirst: boolean,
): Promise<boolean> {
  const result = await orderWith(store, "Apple Pay", approved, setsTimeFirst);
  if (typeof result === "string") return false;
  if (result.status === "SUCCESS") return true;
  if (obstacles.includes(result.faultCode)) return false;
  // The order may have been placed, so the sheet must not show a failure.
  if (result.faultCode === "OUTCOME_UNKNOWN") return true;
  const reason = readReason(result.reason);
  if (store.isSmartPayFailure(codeOf(result))) {
    const { APPLEPAY_KV_FAILURE } = FallbackReasonCode;
    void store.showSmartPayErrorMessage("Apple Pay", APPLEPAY_KV_FAILURE, reason);
  } else {
    const message = t("checkout.apple_pay_submit_fail.message", "Apple Payment has Failed");
    store.appMessages.showError("Apple Pay", reason || message);
  }
  return false;
}

/**
 * Resolves to the state "ERROR" only for failures of the payment. The app itself has already shown
 * any failure.
 */
export async function payByGooglePay(
  store: Checkout,
  approved: WalletResult | null | undefined,
  setsTimeFirst: boolean,
): Promise<GooglePayOutcome> {
  const result = await orderWith(store, "Google Pay", approved, setsTimeFirst);
  if (result === "NOT_APPROVED") return { transactionState: "ERROR" };
  if (result === "NO_TIME" || result.status === "SUCCESS") return { transactionState: "SUCCESS" };
  const code = codeOf(result);
  if (store.isSmartPayFailure(code)) {
    store.payment.fallbackReasonCode = FallbackReasonCode.GOOGLEPAY_KV_FAILURE;
  } else if (!/^(PaymentService|KRV)/.test(code ?? "")) return { transactionState: "SUCCESS" };
  const message = readReason(result.reason) || "Failed to place order.";
  return {
    transactionState: "ERROR",
    error: { reason: "OTHER_ERROR", message, intent: "PAYMENT_AUTHORIZATION" },
  };
}

export async function payByPayPal(
  store: Checkout,
  approval: PayPalApproval["approval"] | null | undefined,
  deviceData: string | null | undefined,
) {
  const { payment, appAttributes, rootStore } = store;
  if (!approval || !deviceData || !isWanted(store, OnlinePaymentTypes.PAYPAL)) {
    showPayPalFailure(store);
    return;
  }
  const { paymentCorrelationId, partialAVSmerchantID } = appAttributes ?? {};
  const token = payment.tokenizePayPalRSA(
    paymentCorrelationId,
    approval,
    deviceData,
    partialAVSmerchantID,
    "TOGO",
  );
  const [failure] = await handle(token);
  // The app may have reloaded while the guest was on PayPal's page.
  if (rootStore.orderPayment !== payment) return showPaymentNotSent(rootStore);
  // The guest may have chosen another payment method meanwhile.
  if (!failure && isWanted(store, OnlinePaymentTypes.PAYPAL)) {
    await store.submitOrder(false);
  } else if (failure === ERRORS.ERROR_SESSION_TOKEN_FAILURE && store.isToGoDelivery) {
    const { ERROR_DELIVERY_UNAVAILABLE } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;
    rootStore.common.showDeliveryErrorPopUp(ERROR_DELIVERY_UNAVAILABLE);
  } else showPayPalFailure(store);
}

const showPayPalFailure = ({ appMessages }: Checkout) =>
  appMessages.showError(
    t("checkout.payPalPaymentFailed.title", "PayPal Payment Failed"),
    t("checkout.payPalPaymentFailed.message", "PayPal authorization failed. Please try again."),
  );
