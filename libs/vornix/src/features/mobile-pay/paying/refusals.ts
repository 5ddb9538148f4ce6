import ApiServices from "vornix/api/api-services";
import { type DialogueCode, DialogueCodes } from "vornix/foundation/dialogue-codes";
import { inBackground } from "vornix/foundation/guards/in-background";
import { MobilePayPaymentFailure as codes } from "vornix/foundation/mobile-pay-faults";
import type { MobilePay } from "../mobile-pay";
import { recordError, reportFailedStep } from "../reports";
import { Route } from "../route";
import { showDialog } from "../show-dialog";

type ShowRefusal = (
  store: MobilePay,
  said: { title?: string; message?: string },
) => string | undefined;

const unable: ShowRefusal = (store) => {
  store.route = Route.PAYMENT_FAILURE;
};
const changed: ShowRefusal = (store) => {
  store.route = Route.CHECK_UPDATED;
};
const expired: ShowRefusal = (store) => {
  store.handleSessionExpiry();
};
const cardRefused: ShowRefusal = (store) => {
  const message =
    "We're sorry, your payment method was not able to be processed. Please contact your server to settle your check.";
  showDialog(store, "Payment Error", message);
  return message;
};

/** For each error code of the service: the app's code for it, and how to show the refusal. */
const refusals: Partial<Record<string, [DialogueCode, ShowRefusal]>> = {
  [codes["KRV-570"]]: [DialogueCodes.ERROR_KRV_570, unable],
  [codes.KRV_570]: [DialogueCodes.ERROR_KRV_570, unable],
  [codes.ERROR_CHECK_OVER_PAID]: [
    DialogueCodes.ERROR_ERROR_CHECK_OVER_PAID,
    (store) => {
      store.isCheckInDoubt = true;
      store.route = Route.PAYMENT_FAILURE;
    },
  ],
  [codes.ERROR_MERCHANT_ID_NOT_FOUND]: [DialogueCodes.ERROR_MERCHANT_ID_NOT_FOUND, unable],
  [codes.ERROR_GENERIC_PAYMENT_FAILURE]: [DialogueCodes.ERROR_GENERIC_PAYMENT_FAILURE, unable],
  [codes.paymentExceptions]: [DialogueCodes.ERROR_PAYMENT_EXCEPTIONS, unable],
  [codes.SubmitOrderFail]: [DialogueCodes.ERROR_SUBMIT_ORDER_FAIL, unable],
  [codes.dfpRejectType]: [DialogueCodes.PAYMENT_DFP_REJECT, cardRefused],
  [codes.fraudPaymentToken]: [DialogueCodes.ERROR_FRAUD_PAYMENT_TOKEN, cardRefused],
  [codes.bamsErrorResponse]: [DialogueCodes.ERROR_BAMS_ERROR_RESPONSE, cardRefused],
  [codes.ERROR_DFP_CHECK_LOCKED]: [
    DialogueCodes.ERROR_DFP_CHECK_LOCKED,
    (store, said) => {
      const message = cardRefused(store, said);
      const isLockShown = store.checkModel.order?.isCheckLockedForFraudSuspicion;
      if (!isLockShown) inBackground(store.loadCheck());
      return message;
    },
  ],
  [codes.ERROR_CHECK_NOT_FOUND]: [DialogueCodes.CHECK_NOT_FOUND, changed],
  [codes.ERROR_CHECK_CLOSED]: [DialogueCodes.CHECK_CLOSED, changed],
  [codes.ERROR_CHECK_VERSION_MISMATCH]: [DialogueCodes.ERROR_CHECK_VERSION_MISMATCH, changed],
  [codes.ERROR_CHECK_LOCKED]: [DialogueCodes.PAYMENT_CLOSED_CHECK, changed],
  [codes.sessionExpired]: [DialogueCodes.ERROR_SESSION_EXPIRY, expired],
  [codes.CHECK_NOT_LOADED]: [DialogueCodes.ERROR_CHECK_NOT_LOADED, expired],
  [codes.ERROR_CHECK_NOT_LOADED]: [DialogueCodes.ERROR_CHECK_NOT_LOADED, expired],
  [codes.ERROR_CUSTOM_GRATUITY_THRESHOLD_EXCEEDS]: [
    DialogueCodes.ERROR_CUSTOM_GRATUITY_THRESHOLD_EXCEEDS,
    ({ payment, appMessages }) => {
      payment.gratuityModel.handleInvalidModel(appMessages);
    },
  ],
};
const withoutCode: [DialogueCode, ShowRefusal] = [DialogueCodes.ERROR_CASE_MISSING, unable];
const withServiceMessage: [DialogueCode, ShowRefusal] = [
  DialogueCodes.ERROR_FAULTS_NOT_HANDLED,
  (store, { title, message }) => {
    showDialog(store, title || "Failed", message ?? "");
  },
];

/** Shows why a payment wasn't accepted. */
export function showRefusal(store: MobilePay, refusal: unknown) {
  const { errorCode, ...said } = ApiServices.Common.handleUIErrorAndOverride(refusal, {
    title: "",
    message: "",
    errorCode: "",
  });
  const [dialogueCode, show] = errorCode
    ? (refusals[errorCode] ?? withServiceMessage)
    : withoutCode;
  store.checkModel.dialogueCode = dialogueCode;
  const description = show(store, said);
  reportFailedStep(store, "Payment", errorCode);
  recordError(store, errorCode || "Payment Failure", description);
}
