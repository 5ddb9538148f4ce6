import { showUntilClosed } from "vornix/core/messages/until-closed";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import type { MobilePay } from "../mobile-pay";
import { recordError, reportFailedStep } from "../reports";

export const settledDialog = () =>
  [
    t("mobilePay.checkSettled.title", "Your Check Is Paid"),
    t(
      "mobilePay.checkSettled.message",
      "We lost the connection while you were paying. Your check has been paid, and there is nothing left to pay.",
    ),
  ] as const;

/** Leaves the check, and shows that it is already paid. */
export async function showSettled(store: MobilePay) {
  await store.forgetCheck();
  const leave = () => store._redirectToHome();
  const options = { okBtnText: "OK", okBtnOnClick: leave, undismissible: true };
  inBackground(showUntilClosed(store.appMessages, "success", settledDialog(), { options }));
}

export const unknownDialog = () =>
  [
    t("mobilePay.paymentUnknown.title", "Not Confirmed Yet"),
    t(
      "mobilePay.paymentUnknown.message",
      "Your payment may have gone through, but we haven't heard back yet. Please look at your check again, or ask your server, before you pay once more.",
    ),
  ] as const;

/** Shows that the payment's outcome is unknown, with a button that loads the check again. */
export function showUnknownOutcome(store: MobilePay) {
  const options = {
    undismissible: true,
    okBtnText: t("mobilePay.paymentUnknown.button", "Check Again"),
    okBtnOnClick: () => void store.loadCheck(),
  };
  inBackground(showUntilClosed(store.appMessages, "error", unknownDialog(), { options }));
  reportFailedStep(store, "Payment", "OUTCOME_UNKNOWN");
  recordError(store, "OUTCOME_UNKNOWN");
}
