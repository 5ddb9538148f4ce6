import ApiServices from "vornix/api/api-services";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import type { Checkout } from "../checkout";

/** Sends the guest's feedback. If that fails, shows an error and returns false. */
export async function rateVisit({ appMessages }: Checkout, feedback: object) {
  const [failure, response] = await handle(ApiServices.User.rateVisit(feedback));
  if (!failure) return response?.feedbackSubmit;
  const [fault] = ApiServices.Cart.parseErrors(failure)?.faults ?? [];
  const message = fault?.faultDescription || Errors.RATE_USER_VISIT_FAILED.message;
  appMessages.showError(ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG, message);
  return false;
}
