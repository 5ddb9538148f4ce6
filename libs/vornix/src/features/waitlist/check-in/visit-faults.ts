import type { Messages } from "vornix/core/messages/messages";
import { showIfOutcomeUnknown } from "vornix/core/messages/show-if-outcome-unknown";
import { t } from "vornix/foundation/texts";
import type { WaitListVisibilityModel } from "./wait-list-visibility-model";

type Text = [key: string, english: string];

export interface Fault {
  FaultCode?: string;
}

/** Returns the faults in an error's response, or an empty list. */
export function faultsOf(failure: unknown): Fault[] {
  const { response } = (failure ?? {}) as { response?: { data?: { Detail?: unknown } } };
  const faults = response?.data?.Detail;
  return Array.isArray(faults) ? faults : [];
}

const codeOf = (failure: unknown) => faultsOf(failure)[0]?.FaultCode ?? "";

interface Reply {
  responseStatus?: { status?: string };
}

/** Returns true if a response is empty or reports a failure. */
export function isRefused(response: unknown) {
  if (!response || Object.keys(response).length === 0) return true;
  const { status } = (response as Reply).responseStatus ?? {};
  return Boolean(status) && status?.toUpperCase() !== "SUCCESS";
}

/** Sets the texts of the view that shows why a visit can't be loaded. */
export function explainMissingVisit(model: WaitListVisibilityModel, failure: unknown) {
  const code = codeOf(failure);
  if (code === "INSIGHTSERVICE-2") {
    model.wlErrorCode = t("text.wle.waitlist_processing_error_heading", "Still Processing");
    model.wlErrorMessage = t(
      "text.wle.waitlist_processing_error_body",
      "We are still processing your waitlist request, please try and checkin again in sometime",
    );
    return;
  }
  model.wlErrorCode = code && `Error WL- ${code}`;
  model.wlErrorMessage = t(
    "text.wle.waitlist_error_body",
    "Something went wrong, please try again",
  );
}

const refusals = {
  checkIn: {
    heading: ["error.rc.checkin_header", "Sorry"] as Text,
    otherwise: ["error.rc.checkin_body", "Something went wrong. Unable to checkin."] as Text,
    reasons: {
      "VISITSERVICE-601": [
        "error.rc.checkin_visit_already_checkedin",
        "Visit has already arrived.",
      ],
      "VISITSERVICE-602": [
        "error.rc.checkin_visit_not_active",
        "The Visit is no longer considered Active.",
      ],
      "VISITSERVICE-603": [
        "error.rc.checkin_location_not_supporting_visits",
        "The location does not support visits.",
      ],
    } as Record<string, Text>,
  },
  leave: {
    heading: ["error.rc.leave_line_header", "Sorry"] as Text,
    otherwise: [
      "error.rc.leave_line_body",
      "Something went wrong. Unable to leave the waitlist",
    ] as Text,
    reasons: {
      "KRV-901": [
        "error.rc.leave_line_current_visit_body",
        "The waitlist cannot be cancelled for the current visit",
      ],
    } as Record<string, Text>,
  },
};

/** Shows why a check-in, or an attempt to leave the line, has failed. */
export function showRefusal(messages: Messages, action: keyof typeof refusals, failure: unknown) {
  if (showIfOutcomeUnknown(messages, failure)) return;
  const { heading, reasons, otherwise } = refusals[action];
  messages.showError(t(...heading), t(...(reasons[codeOf(failure)] ?? otherwise)));
}
