import type { UIError, UIErrorEntry } from "vornix/api/errors/ui-error";
import type { DialogOptions } from "vornix/core/messages/dialog-options";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import {
  ERROR_RESPONSE_STATUS_CODE,
  TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES,
} from "vornix/foundation/delivery-error-codes";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { reviewCart } from "../after-order/leave-checkout";
import type { Checkout } from "../checkout";
import { showCheckExpired } from "../start/check-expiry";
import { renewQuote } from "../times/delivery-quote";
import { offerFreeSlot } from "./full-slot";
import { renewAmounts } from "./renew-amounts";
import { unpaidCode } from "./send-order";
import type { SubmitResult } from "./submit-result";

const popUps = TOGO_DELIVERY_ERROR_POP_UP_TYPE;
const { ERROR_400, ERROR_500 } = ERROR_RESPONSE_STATUS_CODE;

/** Codes for an order whose time is fully booked. */
const fullSlotCodes = ["OrderService-800", "OrderService-801"];

/** The code for an order with a sold-out dish. */
export const soldOutCode = "OrderService-601";

/** Codes whose message from the service is suitable for guests. */
const explainedCodes = [
  unpaidCode,
  ...fullSlotCodes,
  ..."601 602 603 605 606 608".split(" ").map((number) => `OrderService-${number}`),
  "KRV-580",
  ..."415 430 431 432 433 434 435 436 437 438 440 443 445 464 465 466 467 468 469"
    .split(" ")
    .map((number) => `CRT${number}`),
  "otherExceptions",
];

/**
 * Shows that the service has rejected the order. If there is a way out, such as another time,
 * offers it.
 */
export async function showRefusal(store: Checkout, { errors }: UIError): Promise<SubmitResult> {
  const error: Partial<UIErrorEntry> = errors?.[0] ?? {};
  const { code = "", serverCode } = error;
  const isExplained = explainedCodes.includes(code) || (store.isToGoDelivery && !store.isReplaced);
  const reason = isExplained ? error.message : undefined;
  const result: SubmitResult = { status: "ERROR", serverCode, reason };
  if (store.isReplaced) {
    showFailedOrder(store, reason);
    return { ...result, faultCode: code };
  }
  if (code === unpaidCode) inBackground(renewAmounts(store, serverCode));
  if (code === soldOutCode) {
    showFailedOrder(store, reason, {
      okBtnText: t("button.reviewCart", "Review Cart"),
      okBtnOnClick: () => reviewCart(store),
    });
    return { ...result, faultCode: code };
  }
  if (store.isToGoDelivery) {
    result.faultCode = error.code;
    if (showDeliveryFailure(store, error)) return result;
  }
  if (fullSlotCodes.includes(code)) {
    return { ...result, faultCode: await showFullSlot(store, reason) };
  }
  showFailedOrder(store, reason);
  return code === "CRT443" ? result : { ...result, faultCode: code || "ORDER_PROCESSING_ERROR" };
}

/** Offers the guest another time. Returns the fault code for the result. */
export async function showFullSlot(store: Checkout, words?: string) {
  const [failure] = await handle(offerFreeSlot(store));
  if (!failure) return "CAPACITY_ERROR";
  const title = t("checkout.submitOrderCapacityError.title", "Oops! Something went wrong...");
  store.appMessages.showError(title, words);
  return "ORDER_PROCESSING_ERROR";
}

export function showFailedOrder(
  { appMessages }: Checkout,
  words?: string,
  options?: DialogOptions,
) {
  const unable = "Unable to proceed with order submission. Please try again.";
  appMessages.showError(
    t("checkout.submitOrderFailed.title", "Error"),
    words || t("checkout.submitOrderFailed.message", unable),
    null,
    options,
  );
}

/**
 * To-go deliveries have their own pop-ups and dialogs. Returns false if there is none for this
 * error.
 */
function showDeliveryFailure(store: Checkout, { code = "", statusCode }: Partial<UIErrorEntry>) {
  const { common } = store.rootStore;
  const codes = TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES;
  if (code === codes.QUOTE_EXPIRED) {
    inBackground(renewQuote(store));
    return true;
  }
  if (code === codes.CHECK_NOT_FOUND_BY_ORDER_ID_OR_SESSION_ERROR) {
    showCheckExpired(store);
    return true;
  }
  const popUp = popUpOf(code, statusCode);
  if (popUp === null) return false;
  common.showDeliveryErrorPopUp(popUp);
  return true;
}

function popUpOf(code: string, statusCode: string | undefined) {
  const codes = TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES;
  if (!Object.hasOwn(codes, code))
    return statusCode === ERROR_400 ? popUps.ERROR_ORDER_FAILED : null;
  switch (code) {
    case codes.CREATE_DELIVERY_FAILED:
      return statusCode === ERROR_500 ? popUps.ERROR_DELIVERY_UNAVAILABLE : null;
    case codes.DELIVERY_FLOW_PAYMENT_ERROR:
      return popUps.ERROR_PAYMENT_FAILED;
    case codes.ERROR_REQUEST_FAILED_OR_TIMED_OUT:
      return popUps.ERROR_REQUEST_FAILED;
    case codes.DELIVERY_ERROR_QUIT_FLOW:
      return popUps.ERROR_ORDER_FAILED;
    default:
      return null;
  }
}
