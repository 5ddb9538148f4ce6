import ApiServices from "vornix/api/api-services";
import type { Messages } from "vornix/core/messages/messages";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";

/** Tells the guest what the services say of a failure, or else our own words. */
export function showFailure(appMessages: Messages, failure: unknown, ownWords: Error) {
  const { title, message } = ApiServices.Common.handleUIErrorAndOverride(failure, {
    title: ERROR_STRINGS.UNEXPECTED_ERROR,
    message: ownWords.message,
  });
  appMessages.showError(title, message, null, { undismissible: true, okBtnText: "Okay" });
}
