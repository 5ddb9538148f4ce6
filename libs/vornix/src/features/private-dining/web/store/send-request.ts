import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError } from "vornix/api/errors/ui-error";
import { showIfOutcomeUnknown } from "vornix/core/messages/show-if-outcome-unknown";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { runSafely } from "vornix/foundation/guards/run-safely";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import type { PrivateDining } from "../private-dining";
import { requestBody } from "./request-body";
import { reportSentRequest } from "./request-events";

/** Sends the request. Then opens the confirmation, or shows an error. */
export async function sendRequest(store: PrivateDining) {
  const { privateDiningModel: model } = store;
  model.setIsPrivateDiningSubmiting(true);
  const [failure] = await handle(
    ApiServices.PrivateDining.requestPrivateDining(requestBody(store)),
  );
  if (failure) {
    model.setIsPrivateDiningSubmiting(false);
    if (!showIfOutcomeUnknown(store.rootStore.appMessages, failure)) showRefusal(store, failure);
    return;
  }
  runSafely(() => reportSentRequest(store));
  await ignoreFailure(store.forgetRequest());
  model.setShowConfirmationPage(true);
  model.setIsPrivateDiningSubmiting(false);
  store.goToPDConfirmation();
}

function showRefusal(store: PrivateDining, failure: unknown) {
  const { code: faultCode, message } = firstErrorOf(failure);
  if (failure instanceof UIError) {
    store.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "ErrorCode", {
      faultDescription: message,
      faultCode,
    });
  }
  const otherwise = "Unable to create private dining. \nGo back to Private Dining Home";
  store.showFailure(
    t("text.create_private_dining.error_title", "Error"),
    message || t("text.create_private_dining.error_message", otherwise),
  );
}
