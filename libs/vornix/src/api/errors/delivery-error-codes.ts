import {
  TOGO_DELIVERY_FLOW_ERRORS as marks,
  TOGO_DELIVERY_FLOW_PAYMENT_ERRORS as paymentErrors,
  TOGO_DELIVERY_FLOW_ERROR_MESSAGES,
} from "../types/common-types";
import { decodedError } from "./partner-message";

interface CodeAndMessage {
  code?: string;
  errorMessage?: string;
}

const paymentCodes: string[] = Object.values(paymentErrors);
const lostRequestCodes: string[] = [marks.KRV_100, marks.KRV_102, marks.KRV_103, marks.CRT_426];

/**
 * Replaces some of the servers' error codes by the app's own, and makes the delivery partner's
 * messages readable.
 */
export function determineUIErrorCode(
  code?: string,
  statusCode?: string,
  errorMessage?: string,
): CodeAndMessage {
  return decodedError(applyRules({ code, errorMessage }, statusCode));
}

function applyRules(error: CodeAndMessage, statusCode?: string): CodeAndMessage {
  const { code = "", errorMessage: message = "" } = error;
  if (code.includes(marks.CREATEQUOTE) || code.includes(marks.CREATEDELIVERY)) {
    return statusCode === "400" ? refusedByPartner(error, code, message) : partnerDown(error, code);
  }
  if (paymentCodes.includes(code)) return { ...error, code: "DELIVERY_FLOW_PAYMENT_ERROR" };
  if (lostRequestCodes.includes(code)) {
    return { ...error, code: "ERROR_REQUEST_FAILED_OR_TIMED_OUT" };
  }
  if (code === marks.KRV_570 && message.includes(marks.CHECK_NOT_FOUND_BY_ORDER_ID)) {
    return { ...error, code: "CHECK_NOT_FOUND_BY_ORDER_ID_OR_SESSION_ERROR" };
  }
  if (code === marks.CRT_448) return { ...error, code: "RESTAURANT_CLOSING_SOON" };
  if (code.includes(marks.UPDATE_DELIVERY_ERROR_NO_RETRY)) {
    return { ...error, code: "DELIVERY_ERROR_QUIT_FLOW" };
  }
  return error;
}

function partnerDown(error: CodeAndMessage, code: string): CodeAndMessage {
  const isQuote = code.includes(marks.CREATEQUOTE);
  return { ...error, code: isQuote ? "DELIVERY_UNAVAILABLE" : "CREATE_DELIVERY_FAILED" };
}

function refusedByPartner(error: CodeAndMessage, code: string, message: string): CodeAndMessage {
  const generic = code.includes(marks.CREATEQUOTE)
    ? "CREATE_QUOTE_GENERIC_ERROR"
    : "CREATE_DELIVERY_GENERIC_ERROR";
  if (code.includes(marks.CREATEDELIVERY) && message.includes(marks.USED_QUOTE)) {
    return { code: generic, errorMessage: TOGO_DELIVERY_FLOW_ERROR_MESSAGES.USED_QUOTE };
  }
  const hasExpired =
    message.split("::")[0] === marks.DSP0007 ||
    message.toLowerCase().includes(marks.QUOTE_EXPIRED.toLowerCase());
  return { ...error, code: hasExpired ? "QUOTE_EXPIRED" : generic };
}
