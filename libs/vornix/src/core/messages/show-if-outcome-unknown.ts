import { inBackground } from "vornix/foundation/guards/in-background";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { t } from "vornix/foundation/texts";
import type { Messages } from "./messages";
import { showUntilClosed } from "./until-closed";

/**
 * Shows a dialog if it is unknown whether a request took effect. Returns the dialog's text, or
 * undefined for any other failure.
 */
export function showIfOutcomeUnknown(messages: Messages, failure: unknown) {
  if (!(failure instanceof UnknownOutcome)) return undefined;
  const text = t(
    "request.unknown.message",
    "Your request may have gone through, but we haven't heard back yet. Please look for our message or ask the restaurant before you try again.",
  );
  const title = t("request.unknown.title", "Not Confirmed Yet");
  inBackground(showUntilClosed(messages, "error", [title, text]));
  return text;
}
