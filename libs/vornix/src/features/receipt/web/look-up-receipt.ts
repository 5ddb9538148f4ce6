import moment from "moment";
import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError } from "vornix/api/errors/ui-error";
import { ERROR_RESPONSE_STATUS_CODE } from "vornix/foundation/delivery-error-codes";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { PAYMENT_CLASSIFICATION } from "./payment-options";
import type { ReceiptPortal } from "./receipt-portal";

const page = { pageName: "Receipt Lookup" };

/** Looks up the receipt and opens it, or reports the error. */
export async function lookUpReceipt(store: ReceiptPortal) {
  const { platformUtil } = store.rootStore;
  const [failure] = await handle(findReceipt(store));
  if (!failure) {
    platformUtil.dispatchEvent("AnalyticsEvent", "FormSubmit", page);
    return;
  }
  const error = firstErrorOf(failure).message ?? failure.message;
  platformUtil.dispatchEvent("AnalyticsEvent", "FormSubmitError", { ...page, error });
  if (!(failure instanceof UIError)) Logger.log(failure);
  store._processReceiptError(failure instanceof UIError ? failure : {});
}

async function findReceipt(store: ReceiptPortal) {
  const { breadSticksModel, receiptPortalModel: model, rootStore } = store;
  const token = await rootStore.user.getTokenSilentIfLoggedIn();
  // The guest may choose another restaurant while the request runs.
  const { location } = model;
  const response = await ApiServices.Check.getReceiptDetails(token, requestOf(store));
  const { packagingItems } = response?.receipt ?? {};
  if (packagingItems) breadSticksModel.checkDetailItems = packagingItems;
  model.setReceiptData(response, location);
  if (!model.hasReceipt) throw new Error("The answer holds no receipt");
  if (model.totalValidation === model.totalAmount) {
    rootStore.platformUtil.navigateToRoute("/receipt/check");
    return;
  }
  const { ERROR_400: statusCode } = ERROR_RESPONSE_STATUS_CODE;
  const title = "Unexpected Error";
  store._processReceiptError({
    errors: [{ title, message: "Receipt not found.", code: "RE501", statusCode }],
  });
}

function requestOf({ _reCaptchaToken, receiptPortalModel: form }: ReceiptPortal) {
  return {
    businessDate: moment(form.dateOfOrder).format("YYYY-MM-DD"),
    gRecaptchaResponse: _reCaptchaToken,
    restaurantNumber: String(form.location?.restaurantNumber),
    lastFourDigits: form.lastFourDigits,
    totalAmount: form.orderAmount,
    paymentClassification: form.paymentMethod && PAYMENT_CLASSIFICATION[form.paymentMethod.label],
  };
}
