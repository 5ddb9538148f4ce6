import type { PayPalApproval } from "vornix/core/platform-util";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES } from "vornix/foundation/delivery-error-codes";
import { ERRORS } from "vornix/foundation/errors";
import { handle } from "vornix/foundation/handle";
import { FallbackReasonCode, OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import type { Checkout } from "../checkout";
import { tellNotSent } from "../payment/agreed-payment";
import { readReason } from "../payment/wallets/read-reason";
import type { WalletResult } from "../payment/wallets/wallet-results";
import { setPickupTime } from "../times/set-pickup-time";
import { soldOutCode } from "./refusals";
import type { SubmitResult } from "./submit-result";

/** What Google Pay wants to hear once its approval has been used. */
export interface GooglePayOutcome {
  transactionState: "SUCCESS" | "ERROR";
  error?: { reason: "OTHER_ERROR"; message: string; intent: "PAYMENT_AUTHORIZATION" };
}

/** With these the services say that a wallet can't pay now. */
const walletFailures = ["KRV-100", "KRV-102", "KRV-103", "KRV-104", "PaymentService-614"];

export const isWalletFailure = (faultCode?: string) => walletFailures.includes(faultCode ?? "");

/** The service's own code comes first: the app has one word for many of them. */
const codeOf = ({ serverCode, faultCode }: SubmitResult) => serverCode || faultCode;

/**
 * A guest may have left the wallet's sheet and chosen something else before the approval comes. It
 * must not place the order then. One that is placed already stands.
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
 * An approval is good for the order that it was given for, and gone when that fails: it must not pay
 * later what the guest hasn't approved.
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

/** No wallet's fault: their own dialogs say what to do, and lead to the cart or to another time. */
const obstacles: (string | undefined)[] = [
  "sessionExpired",
  "FORM_INVALID",
  "CAPACITY_ERROR",
  soldOutCode,
  TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES.QUOTE_EXPIRED,
  TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES.CHECK_NOT_FOUND_BY_ORDER_ID_OR_SESSION_ERROR,
];

/** Answers whether the sheet may close as if the order were placed. */
export async function payByApplePay(
  store: Checkout,
  approved: WalletResult | null | undefined,
  setsTimeFirst: boolean,
): Promise<boolean> {
  const result = await orderWith(store, "Apple Pay", approved, setsTimeFirst);
  if (typeof result === "string") return false;
  if (result.status === "SUCCESS") return true;
  if (obstacles.includes(result.faultCode)) return false;
  // The order may stand, and the sheet can only say that it failed.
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

/** After other failures the sheet closes as if all were well: the app itself tells the reason. */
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
  // Back from a long stay on PayPal's page, the app starts anew.
  if (rootStore.orderPayment !== payment) return tellNotSent(rootStore);
  // The guest may have chosen something else meanwhile.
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
