import ApiServices from "vornix/api/api-services";
import { type DialogueCode, DialogueCodes } from "vornix/foundation/dialogue-codes";
import { MobilePayLoadCheckFailure as codes } from "vornix/foundation/mobile-pay-faults";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import type { MobilePay } from "../mobile-pay";
import { recordError, reportFailedStep } from "../reports";
import { Route } from "../route";

/**
 * How to show why a check can't be opened. Without a `route`, `message` is shown for printed codes,
 * and `call` for others. If only one of the two is set, it is shown for both.
 */
interface LoadFailure {
  dialogueCode: DialogueCode;
  route?: Route;
  message?: () => string;
  call?: { title?: string; message: (flow: PaymentFlow | null) => string };
}

const unable = {
  title: "Oops! Something went wrong...",
  message: () => "Unable to process the request.",
};
const notFound = () => "Check not found or Invalid payment code.";

const tooExpensive = () =>
  t(
    "error.mp.check_total_threshold_error_mp",
    "Your check total exceeds the amount allowed to pay for your order online or mobile pay. Please contact your server and they will be happy to help you with your check.",
  );
const tooExpensiveOrder = () =>
  t(
    "error.mp.check_total_threshold_error_opcio",
    "Your order total exceeds the amount allowed to pay for your order online. Please pay at the restaurant when you arrive.",
  );

const missing: LoadFailure = { dialogueCode: DialogueCodes.CHECK_NOT_FOUND, message: notFound };
const paid: LoadFailure = {
  dialogueCode: DialogueCodes.CHECK_SATISFIED,
  message: () => "Check has been paid.",
};
const closed: LoadFailure = {
  dialogueCode: DialogueCodes.CHECK_CLOSED,
  message: () =>
    "This payment code and associated check has already been closed out. Please try again with another payment code.",
  call: { message: () => "The check has already been closed." },
};
const unknown: LoadFailure = {
  dialogueCode: DialogueCodes.ERROR_CASE_MISSING,
  message: notFound,
  call: unable,
};

const failures: Partial<Record<string, LoadFailure>> = {
  [codes.TLQ_NOT_ENABLED_ERROR]: {
    dialogueCode: DialogueCodes.TLQ_NOT_ENABLED_ERROR,
    call: unable,
  },
  [codes.ERROR_PAYMENT_CODE_NOT_FOUND]: {
    dialogueCode: DialogueCodes.PAYMENT_CODE_INVALID_API,
    message: () => "Invalid Payment code.",
    call: { message: () => "Check not found." },
  },
  [codes.ERROR_CHECK_NOT_FOUND]: missing,
  [codes.checkNotFound]: missing,
  [codes.ERROR_AVAILABLE_ON_APP]: {
    dialogueCode: DialogueCodes.ERROR_AVAILABLE_ON_APP,
    route: Route.LOCATION_APP_ONLY,
  },
  [codes.ERROR_AVAILABLE_ON_WEB]: {
    dialogueCode: DialogueCodes.ERROR_AVAILABLE_ON_WEB,
    route: Route.LOCATION_WEB_ONLY,
  },
  [codes.ERROR_CHECK_SATISFIED]: paid,
  [codes.checkSatisfiedError]: paid,
  [codes.ERROR_CHECK_CLOSED]: closed,
  [codes.checkClosed]: closed,
  [codes.ERROR_MOBILE_PAY_NOT_AVAILABLE]: {
    dialogueCode: DialogueCodes.ERROR_MOBILE_PAY_NOT_AVAILABLE,
    route: Route.LOCATION_MOBILE_PAY_UNAVAIALABLE,
  },
  [codes.ERROR_CHECK_TOTAL_THRESHOLD]: {
    dialogueCode: DialogueCodes.MAX_THRESHOLD_ERROR,
    message: tooExpensive,
    call: {
      message: (flow) => (flow === PaymentFlow.MPAY_OPCIO ? tooExpensiveOrder() : tooExpensive()),
    },
  },
  [codes.connectivityError]: {
    dialogueCode: DialogueCodes.CONNECTIVITY_ERROR,
    message: () =>
      "Unable to process payment code. Please contact your server to settle your check.",
    call: {
      message: () => "Unable to process check. Please contact your server to settle your check.",
    },
  },
  [codes.tlqNoCheckFound]: {
    dialogueCode: DialogueCodes.CHECK_NOT_FOUND,
    route: Route.NO_CHECK_FOUND,
  },
  [codes.tlqMultipleChecksFound]: {
    dialogueCode: DialogueCodes.MULTIPLE_CHECKS_FOUND,
    route: Route.CHECK_ERROR,
  },
  [codes.tlqLargePartyChecksFound]: {
    dialogueCode: DialogueCodes.LARGE_PARTY_CHECKS_FOUND,
    route: Route.LARGE_PARTY_CHECKS_FOUND,
  },
  [codes.ERROR_CHECK_TOTAL_ZERO]: {
    dialogueCode: DialogueCodes.ERROR_CHECK_TOTAL_ZERO,
    route: Route.NO_CHECK_FOUND,
  },
};

/** Returns whether an error code means that the check is paid or closed. */
export const isSettled = (code: string | undefined) => {
  const failure = failures[code ?? ""];
  return failure === paid || failure === closed;
};

export function showLoadFailure(store: MobilePay, failure: unknown) {
  const { checkModel, payment, isPrintedCheck } = store;
  const { errorCode = "" } = ApiServices.Common.handleUIErrorAndOverride(failure, {
    title: "",
    message: "",
    errorCode: undefined as string | undefined,
  });
  const withoutCode = isPrintedCheck ? missing : unknown;
  const reason = failures[errorCode] ?? (errorCode ? unknown : withoutCode);
  const { dialogueCode, route, message, call } = reason;
  checkModel.dialogueCode = dialogueCode;
  if (route) store.route = route;
  else if (isPrintedCheck && message) {
    checkModel.errorMessage = message();
    store.route = reason === closed ? Route.CHECK_CLOSED : Route.CODE;
  } else {
    checkModel.callInError = {
      title: call?.title ?? "",
      message: call?.message(payment.flow) ?? message?.() ?? "",
      icon: "ALERT_FAIL",
    };
    store.route = Route.CALL_IN_FLOW_ERROR;
  }
  const shown = checkModel.errorMessage ?? "";
  reportFailedStep(store, "MobilePay", shown);
  const description = (!isPrintedCheck && checkModel.callInError?.message) || shown;
  recordError(store, `${errorCode}: ${description}`);
}
