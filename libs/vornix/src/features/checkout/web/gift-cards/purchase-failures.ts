import ApiServices from "vornix/api/api-services";
import { showIfOutcomeUnknown } from "vornix/core/messages/show-if-outcome-unknown";
import { ERRORS } from "vornix/foundation/errors";
import type { SubmitResult } from "../../submission/submit-result";
import type { GCCheckout } from "./gc-checkout";

const checkField = (field: string) =>
  `Sorry, we're unable to process your request. Please verify ${field} and re-try or use a different card.`;

const atFault = {
  card: ["Credit Card", checkField("card details")],
  order: ["Checkout", "Unable to proceed with order submission. Please try again."],
  code: ["CVV validation", checkField("your Security Code")],
};

const causes = new Map<unknown, string[]>([
  [ERRORS.CC_TOKENIZATION_BUSINESS_FAULT, atFault.card],
  [ERRORS.CC_TOKENIZATION_TECHNICAL_FAILURE, atFault.card],
  [ERRORS.ERROR_SESSION_TOKEN_FAILURE, atFault.card],
  [ERRORS.PAY_AT_RESTAURANT_NOT_SUPPORTED, atFault.order],
  [ERRORS.INVALID_ORDER_TOTAL, atFault.order],
  [ERRORS.CVV_VALIDATION_ERROR, atFault.code],
]);

/** Shows that the payment has failed before the purchase was sent. */
export function showUnpaid({ appMessages }: GCCheckout, cause: unknown): SubmitResult {
  const known = causes.get(cause);
  const [title, message] = known ?? [
    "Checkout",
    "Cannot proceed with order submission. Please try again.",
  ];
  appMessages.showError(title, message);
  return { status: "ERROR", faultCode: known ? "CC_PROCESSING_ERROR" : "PAYMENT_PROCESSING_ERROR" };
}

/** Codes after which the guest has to start the purchase again. */
const deadEnds: Record<string, [title: string, message: string, button: string]> = {
  sessionExpired: [
    "Session Expired",
    "Your session has expired due to an extended period of inactivity.",
    "Ok",
  ],
  SubmitOrderFail: ["Failed", "Failed to submit order. Please re-try.", "Go Back"],
};

/**
 * Handles a rejected purchase, or one whose result is unknown. If several codes are in `deadEnds`,
 * shows the last one. Failures of the payment service are only returned, not shown.
 */
export function showRefusal(store: GCCheckout, refusal: unknown): SubmitResult {
  const { appMessages } = store;
  const doubt = showIfOutcomeUnknown(appMessages, refusal);
  if (doubt) return { status: "ERROR", faultCode: "OUTCOME_UNKNOWN", reason: doubt };
  const faults = ApiServices.Cart.parseErrors(refusal)?.faults ?? [];
  const end = faults.findLast(({ faultCode = "" }) => Object.hasOwn(deadEnds, faultCode));
  if (end?.faultCode) {
    store.showDeadEnd(...deadEnds[end.faultCode]);
    return { status: "ERROR", faultCode: end.faultCode, reason: end.faultDescription };
  }
  const unpaid = faults.find(({ faultCode }) => faultCode?.startsWith("PaymentService-"));
  if (unpaid) {
    return { status: "ERROR", faultCode: unpaid.faultCode, reason: unpaid.faultDescription };
  }
  if (faults.length) appMessages.showErrorMessage("Failed", refusal);
  else appMessages.showError("Error", atFault.order[1]);
  return { status: "ERROR", faultCode: "ORDER_PROCESSING_ERROR" };
}
