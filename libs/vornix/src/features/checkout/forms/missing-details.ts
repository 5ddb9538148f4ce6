import type { Messages } from "vornix/core/messages/messages";
import type { Analytics } from "vornix/core/platform-util";
import { t } from "vornix/foundation/texts";

/** Shows that a form has missing fields. `keyPrefix` is the prefix of the dialog's text keys. */
export function showMissingDetails(appMessages: Messages, keyPrefix: string, goToForm: () => void) {
  const title = t(`${keyPrefix}.title`, "Missing Details");
  const message = t(`${keyPrefix}.message`, "Please enter all highlighted fields.");
  appMessages.showError(title, message, null, { okBtnText: "OK", okBtnOnClick: goToForm });
}

/** Reports to analytics that a form has missing fields. */
export function reportMissingDetails(analytics: Analytics, intent: string, modalName: string) {
  const data = { modalIntent: intent, modalContent: intent, modalName };
  analytics.dispatchEvent("AnalyticsEvent", "DisplayModal", data);
}
