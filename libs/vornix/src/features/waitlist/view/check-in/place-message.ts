import { getDateInSuperScriptForm } from "vornix/foundation/dates";
import { t } from "vornix/foundation/texts";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import type { WaitListVisibility } from "../../check-in/wait-list-visibility";

/**
 * Returns a text such as "You are 3rd on the waitlist.", or an empty one for a guest without a
 * place.
 */
export function placeMessage({ isApp, userPositionInWaitlist: place }: WaitListVisibility): string {
  if (!place) return "";
  const text = `You are ${place} on the waitlist.`;
  const message = getTextFromHtml({
    htmlContent: t("label.waitlist.banner_header_message", text, [place]),
  });
  return isApp ? message : getDateInSuperScriptForm(message);
}
