import type { Messages } from "vornix/core/messages/messages";
import type { Analytics } from "vornix/core/platform-util";
import { t } from "vornix/foundation/texts";

/** Says that a form has gaps; its texts may be replaced under the prefix of their keys. */
export function showMissingDetails(appMessages: Messages, keyPrefix: string, goToForm: () => void) {
  const title = t(`${keyPrefix}.title`, "Missing Details");
  const message = t(`${keyPrefix}.message`, "Please enter all highlighted fields.");
  appMessages.showError(title, message, null, { okBtnText: "OK", okBtnOnClick: goToForm });
}

/** Tells analytics which form has stopped the guest. */
export function reportMissingDetails(analytics: Analytics, intent: string, modalName: string) {
  const data = { modalIntent: intent, modalContent: intent, modalName };
  analytics.dispatchEvent("AnalyticsEvent", "DisplayModal", data);
}
