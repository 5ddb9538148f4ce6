import type { Messages } from "vornix/core/messages/messages";
import { t } from "vornix/foundation/texts";

export const showWrongSecurityCode = (appMessages: Messages) =>
  appMessages.showError(
    t("checkout.cvvValidationFailed.title", "CVV validation"),
    t(
      "checkout.cvvValidationFailed.message",
      "Sorry, we're unable to process your request. Please verify your Security Code and re-try or use a different card.",
    ),
  );
