import ApiServices from "vornix/api/api-services";
import { handle } from "vornix/foundation/handle";
import type { MobilePay } from "./mobile-pay";
import { recordError, reportFailedStep, reportStep } from "./reports";

/** Emails the receipt of a paid check. Only analytics gets the result. */
export async function sendReceipt(store: MobilePay) {
  const { checkModel, emailReceiptModel } = store;
  const { paymentCode, order } = checkModel;
  const [failure] = await handle(
    ApiServices.Check.sendEmailConfirmation(emailReceiptModel.emailId ?? "", paymentCode),
  );
  if (!failure) {
    const { restNumber: restNum } = order ?? {};
    const message = "Email receipt sent.";
    reportStep(store, "MobilePay", { paymentCode, success: true, restNum, message });
    return;
  }
  const message = "Failed to send email receipt.";
  reportFailedStep(store, "MobilePay", message);
  recordError(store, "Email receipt", message);
}
