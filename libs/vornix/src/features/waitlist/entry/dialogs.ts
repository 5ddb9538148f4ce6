import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError } from "vornix/api/errors/ui-error";
import { showIfOutcomeUnknown } from "vornix/core/messages/show-if-outcome-unknown";
import type { Root } from "vornix/core/root";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { t } from "vornix/foundation/texts";
import type { JoinWaitlist } from "../join-waitlist";

/**
 * Shows an error and returns its text. `otherwise` has the default text. `advice` is shown below
 * it.
 */
export function showFailure(
  store: JoinWaitlist,
  failure: unknown,
  otherwise: Error,
  advice?: string,
) {
  return (
    showIfOutcomeUnknown(store.rootStore.appMessages, failure) ??
    showText(store, failure, firstErrorOf(failure).message || otherwise.message, advice)
  );
}

/** Shows an error with the given text. `failure` is only for analytics. */
export function showText(store: JoinWaitlist, failure: unknown, text: string, advice?: string) {
  report(store, failure, text);
  const title = ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG;
  store.rootStore.appMessages.showError(title, text, advice ? [advice] : null);
  return text;
}

function report({ analyticsModel }: JoinWaitlist, failure: unknown, text: string) {
  if (failure instanceof UIError) {
    analyticsModel.dispatchWLErrorEvent(firstErrorOf(failure).code, text);
  }
}

/** Shows that the restaurant's waitlist is closed. */
export function showClosed({ rootStore }: JoinWaitlist, reason?: string) {
  const title = t("waitlist.locationoff.title", "Waitlist Not Available");
  rootStore.appMessages.showError(title, reason, null, {
    okBtnText: t("text.joinwaitlist.rest.closed.error.okBtnText", "OK"),
    okBtnOnClick: () => rootStore.platformUtil.navigateToRoute("/home"),
    undismissible: true,
  });
}

/** Shows that the entry has ended, and offers to join again. */
export function offerToJoinAgain(store: JoinWaitlist, failure: unknown) {
  const text = firstErrorOf(failure).message || Errors.GET_WEBAHEAD.message;
  report(store, failure, text);
  const title = t("text.joinwaitlist.error_waitlist_expired", "Oops!");
  store.rootStore.appMessages.showError(title, text, null, {
    okBtnText: "Re-Join Waitlist",
    okBtnOnClick: () => store.redirectToJoinWaitlist(),
    cancelBtnText: "Cancel",
    cancelBtnOnClick: () => store.rootStore.platformUtil.navigateToRoute("/home"),
    undismissible: true,
  });
}

const leftTitle = () => t("text.rd.from_leave_waitlist_flow_header", "Waitlist cancellation");

/**
 * Call this before the guest leaves a line, and the returned function afterwards. If another visit
 * has been opened in between, the message says that the guest has left the other waitlist.
 */
export function prepareLeftMessage(root: Root, showMessage: () => void) {
  const shownVisit = () => root.waitListVisibility?.waitListVisibilityModel.visitID;
  const left = shownVisit();
  return () => {
    if (shownVisit() === left) return showMessage();
    const text = "You have been successfully removed from your other waitlist.";
    root.appMessages.showError(leftTitle(), t("text.rd.from_leave_other_waitlist_body", text));
  };
}

/**
 * Shows that the guest has left the line. On the web, the dialog's button opens `url`, or else the
 * home page.
 */
export function showLeft({ rootStore, isApp }: JoinWaitlist, url: string) {
  rootStore.appMessages.showError(
    leftTitle(),
    t(
      "text.rd.from_leave_waitlist_flow_body",
      "You have been successfully removed from the waitlist.",
    ),
    null,
    {
      okBtnText: "OK",
      okBtnOnClick: () => rootStore.platformUtil.redirectToURL((!isApp && url) || "/home"),
      undismissible: true,
    },
  );
}
