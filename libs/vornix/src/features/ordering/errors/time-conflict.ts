import { DomUtils, parseDocument } from "htmlparser2";
import moment from "moment";
import type { ClockTime } from "vornix/foundation/time-kinds";

/** Finds the new time, which the server hides in its HTML message. */
const markedTime = /caluclatedPickupTime[^>]*>([^<]*)</;

/** Returns when the order can be ready, or null if it finds no time in the message. */
export function timeInMessage(html: string, isApp: boolean): ClockTime<Date> | null {
  const text = markedTime.exec(html)?.[1] ?? (isApp ? null : textOfThirdSpan(html));
  const time = moment(text ?? "", "MM/DD/YY HH:mm A");
  return time.isValid() ? time.toDate() : null;
}

function textOfThirdSpan(html: string) {
  const spans = DomUtils.getElementsByTagName("span", parseDocument(html));
  return spans[2] && DomUtils.textContent(spans[2]);
}

/** Removes the hidden time from the message. */
export function withoutHiddenTime(html: string): string {
  const page = parseDocument(html, { withStartIndices: true, withEndIndices: true });
  const hidden = DomUtils.findOne(
    ({ name, attribs }) => name === "span" && attribs.class === "hide",
    page.children,
  );
  const { startIndex, endIndex } = hidden ?? {};
  if (startIndex == null || endIndex == null) return html;
  return html.slice(0, startIndex) + html.slice(endIndex + 1);
}
