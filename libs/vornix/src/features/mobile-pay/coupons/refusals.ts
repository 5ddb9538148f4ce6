import ApiServices from "vornix/api/api-services";
import { type DialogueCode, DialogueCodes } from "vornix/foundation/dialogue-codes";
import { MobilePayCouponErrors as codes } from "vornix/foundation/mobile-pay-faults";
import type { MobilePay } from "../mobile-pay";
import { recordError, reportFailedStep } from "../reports";
import { Route } from "../route";
import { showDialog } from "../show-dialog";

interface Refusal {
  dialogueCode: DialogueCode;
  /** The dialog's texts. Texts from the service replace them, unless `isFixed` is set. */
  dialog?: { title: string; message: string; isFixed?: boolean; endsVisit?: boolean };
  /** The route that opens at once, even if there is a dialog. */
  route?: Route;
  refusesCoupon?: boolean;
}

export const unable = {
  title: "Coupon Code",
  message: "Unable to process your request. Please contact your server to settle your check.",
};
const applyFailed: Refusal = {
  dialogueCode: DialogueCodes.ERROR_APPLY_COUPON_FAILURE,
  dialog: unable,
};
const closedOut = {
  title: "Check",
  message:
    "This payment code and associated check has already been closed out. Please try again with another payment code.",
  endsVisit: true,
};
const missing: Refusal = { dialogueCode: DialogueCodes.CHECK_NOT_FOUND, dialog: closedOut };
const closed: Refusal = { dialogueCode: DialogueCodes.CHECK_CLOSED, dialog: closedOut };
const paid: Refusal = {
  dialogueCode: DialogueCodes.CHECK_SATISFIED,
  dialog: {
    title: "Check",
    message: "Check has been paid. Please contact your server.",
    endsVisit: true,
  },
  route: Route.CODE,
};
const expired = {
  title: "Coupon",
  message: "The applied coupon has expired or is invalid.",
  isFixed: true,
};
const notForThisCheck: Refusal = {
  dialogueCode: DialogueCodes.ERROR_COUPON_NOT_APPLICABLE_OR_INVALID,
  dialog: expired,
  refusesCoupon: true,
};
const invalid: Refusal = {
  dialogueCode: DialogueCodes.ERROR_COUPON_NOT_APPLICABLE_OR_INVALID,
  dialog: { title: "Oops! Something went wrong", message: "Invalid coupon code" },
  refusesCoupon: true,
};
const locked: Refusal = {
  dialogueCode: DialogueCodes.PAYMENT_LOCK_ORDER_ERROR,
  route: Route.CHECK_UPDATED,
};
const changed: Refusal = {
  dialogueCode: DialogueCodes.ERROR_CHECK_VERSION_MISMATCH,
  route: Route.CHECK_UPDATED,
};
const unknown: Refusal = {
  dialogueCode: DialogueCodes.ERROR_CASE_MISSING,
  dialog: {
    title: "Coupon",
    message: "Unable to process request. Please contact your server to settle your check.",
    isFixed: true,
  },
  refusesCoupon: true,
};
const withoutCode: Refusal = {
  dialogueCode: DialogueCodes.ERROR_APPLY_COUPON_FAILURE,
  dialog: expired,
  refusesCoupon: true,
};

const refusals: Partial<Record<string, Refusal>> = {
  [codes.paymentExceptions]: {
    dialogueCode: DialogueCodes.ERROR_PAYMENT_EXCEPTIONS,
    dialog: unable,
  },
  [codes.ERROR_GENERIC_PAYMENT_FAILURE]: applyFailed,
  [codes.ERROR_GENERIC_COUPON_FAILURE]: applyFailed,
  [codes.ERROR_COUPON_MANUAL_OVERRIDE]: applyFailed,
  [codes.ERROR_CHECK_NOT_FOUND]: missing,
  [codes.checkNotFound]: missing,
  [codes.ERROR_CHECK_CLOSED]: closed,
  [codes.closedCheck]: closed,
  [codes.ERROR_CHECK_SATISFIED]: paid,
  [codes.checkSatisfiedError]: paid,
  [codes.couponExceptions]: notForThisCheck,
  [codes.ERROR_COUPON_NOT_APPLICABLE]: notForThisCheck,
  [codes.ERROR_INVALID_COUPON]: notForThisCheck,
  [codes.ERROR_CHECK_LOCKED]: locked,
  [codes.lockOrderError]: locked,
  [codes.ERROR_CHECK_VERSION_MISMATCH]: changed,
  [codes.ERROR_BFAULT]: invalid,
  [codes.ERROR_TFAULT]: invalid,
  [codes.ERROR_KV_INVALID_COUPON]: invalid,
};

/** Called when a coupon could not be applied or removed. */
export function showCouponRefusal(store: MobilePay, failure: unknown) {
  const { checkModel, payment } = store;
  const { errorCode, ...said } = ApiServices.Common.handleUIErrorAndOverride(failure, {
    title: "",
    message: "",
    errorCode: "",
  });
  const refusal = errorCode ? (refusals[errorCode] ?? unknown) : withoutCode;
  const { dialogueCode, dialog, route, refusesCoupon } = refusal;
  checkModel.dialogueCode = dialogueCode;
  if (refusesCoupon) payment.couponModel.isCouponValid = false;
  if (route !== undefined) store.route = route;
  let shown: string | undefined;
  if (dialog) {
    const { title, message } = dialog.isFixed ? dialog : { ...dialog, ...present(said) };
    const toCodeEntry = () => {
      store.route = Route.CODE;
    };
    const options = { undismissible: true, okBtnText: "Ok", okBtnOnClick: toCodeEntry };
    showDialog(store, title, message, dialog.endsVisit ? options : undefined);
    if (!refusesCoupon || refusal === unknown) shown = message;
  }
  const description = "Failed to process coupon.";
  reportFailedStep(store, "applyCoupon", errorCode || description);
  if (errorCode) recordError(store, errorCode, shown);
  else recordError(store, "APPLY_COUPON", description);
}

const present = (texts: Record<string, string>) =>
  Object.fromEntries(Object.entries(texts).filter(([, text]) => text));
