/*
 * Sends the contact form and deals with the outcome. An invalid form goes back to its model, and a
 * failed request leads to a message with the guest's entries left in place. After a success the
 * message is reported to analytics, the confirmation opens and the form is emptied, in that order.
 */
import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError } from "vornix/api/errors/ui-error";
import { showIfOutcomeUnknown } from "vornix/core/messages/show-if-outcome-unknown";
import { runSafely } from "vornix/foundation/guards/run-safely";
import { handle } from "vornix/foundation/handle";
import { contactRequest, dayOfVisit } from "./contact-request";
import type { ContactUs } from "./contact-us";

export async function sendMessage(store: ContactUs) {
  const { contactUsModel: form, rootStore } = store;
  if (!form.isValid) return form.handleInvalidForm();
  const [failure, response] = await handle(send(store));
  // An answer with a status other than 200 also counts as a failure, although `failure` is then
  // empty.
  if (failure || response.data.statusCode !== 200) return showFailure(store, failure);
  // Must come before the reset below, since the report reads its values from the form.
  runSafely(() => reportMessage(store));
  // Set before the route changes, so that the flag is already true when the confirmation opens.
  store.showConfirmationPage = true;
  rootStore.platformUtil.navigateToRoute("/help/contact-us/confirmation");
  form.resetDirtyFields();
  form.resetValues();
}

async function send(store: ContactUs) {
  const request = await contactRequest(store);
  const token = await store.rootStore.user.getTokenSilentIfLoggedIn();
  return ApiServices.ContactUs.submitContactUsRequest(request, token);
}

function reportMessage({ analyticsModel, contactUsModel: form }: ContactUs) {
  analyticsModel.dispatchContactUsFormSubmitEvent({ formType: "contact us" });
  analyticsModel.dispatchContactUsConfirmationEvent({
    feedbackType: form.feedbackType,
    selectedLocation: form.location,
    dateOfVisit: dayOfVisit(form),
    timeOfVisit: form.timeOfVisit,
    orderNumber: form.checkOrConfirmationNumber,
    comment: form.comment,
  });
}

function showFailure({ analyticsModel, rootStore }: ContactUs, failure: unknown) {
  // An unknown outcome has its own message, so the general error and its analytics event are
  // skipped.
  if (showIfOutcomeUnknown(rootStore.appMessages, failure)) return;
  const { code, message } = firstErrorOf(failure);
  // Only a `UIError` is reported to analytics, while the dialog below appears for other failures
  // too.
  if (failure instanceof UIError) analyticsModel.dispatchContactUsErrorEvent(code, message);
  rootStore.appMessages.showError(
    "Contact Us",
    message || "Something went wrong. Please try again.",
    null,
    { okBtnText: "OK", undismissible: true },
  );
}
