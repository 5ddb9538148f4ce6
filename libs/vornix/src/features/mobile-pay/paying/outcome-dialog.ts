import type { TableCheck } from "vornix/api/types/check-types";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { t } from "vornix/foundation/texts";
import type { MobilePay } from "../mobile-pay";
import { balanceOf, type PaymentResponse, paymentsOn } from "./send-payment";
import { settledDialog, unknownDialog } from "./unclear-outcomes";

export const partlyPaidTexts = () =>
  [
    t("text.mp.check_partial_payment_failure_text_header", "Transaction Incomplete"),
    t(
      "text.mp.check_partial_payment_failure_text_body",
      "The check has been partially paid. Please pay the remaining balance to complete payment.",
    ),
  ] as const;

/**
 * Shows a payment's outcome in a dialog. The dialog names the check, because the page may show
 * another one.
 */
export function showOutcomeDialog(
  { rootStore }: MobilePay,
  check: TableCheck | null | undefined,
  response?: PaymentResponse,
  refusal?: unknown,
) {
  const { appMessages } = rootStore;
  const number = check?.checkNumber ?? check?.order?.checkNumber;
  const named = number ? [`Check: ${number}`] : null;
  if (response === "settled") appMessages.showSuccess(...settledDialog(), named);
  else if (response && (balanceOf(response) ?? 1) <= 0) {
    appMessages.showSuccess(
      t("text.mpay.confirmation.payment_completed_title", "Payment Complete"),
      t("text.ot_paynow.paymentcompleted", "Thank you, your payment has been successful."),
      named,
    );
  } else if (response && paymentsOn(response).length > paymentsOn(check).length) {
    appMessages.showError(...partlyPaidTexts(), named);
  } else if (refusal instanceof UnknownOutcome) appMessages.showError(...unknownDialog(), named);
  else {
    const advice = response?.paymentErrors?.length
      ? "Your payment method was not able to be processed. Please try again with an alternate form of payment."
      : "Please contact your server to settle your check.";
    appMessages.showError("Unable to process payment", advice, named);
  }
}
