import { t } from "vornix/foundation/texts";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import type { WaitListVisibility } from "../../check-in/wait-list-visibility";

/** "You are 3rd on the waitlist."; nothing while nobody knows. */
export function placeMessage({ userPositionInWaitlist: place }: WaitListVisibility): string {
  if (!place) return "";
  const text = `You are ${place} on the waitlist.`;
  return getTextFromHtml({
    htmlContent: t("label.waitlist.banner_header_message", text, [place]),
  });
}
