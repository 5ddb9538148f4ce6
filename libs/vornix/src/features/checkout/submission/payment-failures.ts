import { toBoolean } from "vornix/foundation/conversions";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { getEnvProps } from "vornix/foundation/environment";
import { ERRORS } from "vornix/foundation/errors";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { FallbackReasonCode } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import type { Checkout } from "../checkout";
import { showWrongSecurityCode } from "../payment/gateway/wrong-security-code";
import type { SubmitResult } from "./submit-result";
import { payAtRestaurantInstead } from "./wallet-failures";

const { ERROR_SESSION_TOKEN_FAILURE } = ERRORS;

const technicalFailures: unknown[] = [
  ERROR_SESSION_TOKEN_FAILURE,
  ERRORS.CC_TOKENIZATION_TECHNICAL_FAILURE,
  ERRORS.ERROR_TOKEN_UNKNOWN_FAULT_CASE,
  ERRORS.ERROR_MAX_ATTEMPTS_REACHED,
];

/** Shows an error because the guest can't pay as chosen. */
export function showPaymentFailure(store: Checkout, error?: unknown): SubmitResult {
  const { appMessages, rootStore } = store;
  const cardFailure: SubmitResult = { status: "ERROR", faultCode: "CC_PROCESSING_ERROR" };
  if (error === ERROR_SESSION_TOKEN_FAILURE && store.isToGoDelivery) {
    const { ERROR_DELIVERY_UNAVAILABLE } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;
    rootStore.common.showDeliveryErrorPopUp(ERROR_DELIVERY_UNAVAILABLE);
    return cardFailure;
  }
  if (technicalFailures.includes(error) && explainsTechnicalFailures()) {
    showCardNotice(store, error === ERROR_SESSION_TOKEN_FAILURE);
    return cardFailure;
  }
  if (error === ERRORS.CVV_VALIDATION_ERROR) {
    showWrongSecurityCode(appMessages);
    return cardFailure;
  }
  if (technicalFailures.includes(error) || error === ERRORS.CC_TOKENIZATION_BUSINESS_FAULT) {
    appMessages.showError(
      t("checkout.tokenizeCreditCardFailed.title", "Credit Card"),
      t(
        "checkout.tokenizeCreditCardFailed.message",
        "Sorry, we're unable to process your request. Please verify card details and re-try or use a different card.",
      ),
    );
    return cardFailure;
  }
  appMessages.showError(
    t("checkout.creditCardPaymentProcessingFailed.title", "Checkout"),
    t(
      "checkout.creditCardpaymentProcessingFailed.title",
      "Cannot proceed with order submission. Please try again.",
    ),
  );
  return { status: "ERROR", faultCode: "PAYMENT_PROCESSING_ERROR" };
}

const explainsTechnicalFailures = () =>
  toBoolean(getEnvProps().APP_ORDER_SESSION_TOKEN_FAILURE_IN_REST_PAYMENT_FALLBACK, true);

const noCards = "Unfortunately, We are unable to process Credit / Debit Card Payments right now.";

/**
 * Shows that card payment isn't available. With `offersRestaurant`, offers to pay at the
 * restaurant.
 */
function showCardNotice(store: Checkout, offersRestaurant: boolean) {
  const { payment, cartOrder, appMessages } = store;
  const kind = kindOf(cartOrder?.orderType);
  const key = "text.checkout.cardPaymentError";
  let message = kind ? t(`${key}.message.${kind}.part1`, noCards) : noCards;
  let more: string | null = null;
  if (offersRestaurant) payment.allowedPaymentMethods = "BOTH";
  if (offersRestaurant && kind) {
    message += t(`${key}.message.${kind}.part2`, "Would you like to Pay at Restaurant?");
    more = t(
      `${key}.additionalMessage.${kind}`,
      "Please bring your Credit / Debit Card along with you when picking up the order.",
    );
  }
  appMessages.showError("", message, more ? [more] : null, {
    okBtnText: offersRestaurant ? "Yes, Place Order" : "Ok",
    okBtnOnClick: () => {
      if (!offersRestaurant) return;
      payAtRestaurantInstead(store, FallbackReasonCode.ERROR_SESSION_TOKEN_FAILURE);
    },
  });
}

function kindOf(orderType: number | undefined) {
  const { TOGO_PICKUP, CATERING_PICKUP, CATERING_DELIVERY } = ORDER_TYPES;
  if (orderType === TOGO_PICKUP) return "orderTogo";
  const isCatering = orderType === CATERING_PICKUP || orderType === CATERING_DELIVERY;
  return isCatering ? "orderCatering" : null;
}
