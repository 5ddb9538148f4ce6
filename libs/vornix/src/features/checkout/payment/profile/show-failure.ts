import ApiServices from "vornix/api/api-services";
import type { Messages } from "vornix/core/messages/messages";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";

/** Shows the failure's own message, or else that of `fallback`. */
export function showFailure(appMessages: Messages, failure: unknown, fallback: Error) {
  const { title, message } = ApiServices.Common.handleUIErrorAndOverride(failure, {
    title: ERROR_STRINGS.UNEXPECTED_ERROR,
    message: fallback.message,
  });
  appMessages.showError(title, message, null, { undismissible: true, okBtnText: "Okay" });
}
