import type { TableCheck } from "vornix/api/types/check-types";
import { showUntilClosed } from "vornix/core/messages/until-closed";
import { inBackground } from "vornix/foundation/guards/in-background";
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
  const number = check?.checkNumber ?? check?.order?.checkNumber;
  const additionalMessages = number ? [`Check: ${number}`] : null;
  const show = (type: "error" | "success", texts: readonly [title: string, text: string]) =>
    inBackground(showUntilClosed(rootStore.appMessages, type, texts, { additionalMessages }));
  if (response === "settled") show("success", settledDialog());
  else if (response && (balanceOf(response) ?? 1) <= 0) {
    show("success", [
      t("text.mpay.confirmation.payment_completed_title", "Payment Complete"),
      t("text.ot_paynow.paymentcompleted", "Thank you, your payment has been successful."),
    ]);
  } else if (response && paymentsOn(response).length > paymentsOn(check).length) {
    show("error", partlyPaidTexts());
  } else if (refusal instanceof UnknownOutcome) show("error", unknownDialog());
  else {
    const advice = response?.paymentErrors?.length
      ? "Your payment method was not able to be processed. Please try again with an alternate form of payment."
      : "Please contact your server to settle your check.";
    show("error", ["Unable to process payment", advice]);
  }
}
