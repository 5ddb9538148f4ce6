import ApiServices from "vornix/api/api-services";
import { UIError } from "vornix/api/errors/ui-error";
import type { Token } from "vornix/api/services/service";
import type { Network } from "vornix/core/network/network";
import { handle } from "vornix/foundation/handle";
import type { OrderRequest } from "../request/order-request";
import { answerInTime, NoAnswer } from "./answer-in-time";

export interface PlacedOrder {
  orderId: string;
  /** The order's token at the restaurant's till. */
  checkReferencePOS?: string;
}

/** Nobody could say whether the order was placed. */
export class UnknownOutcome extends Error {
  override name = "UnknownOutcome";
}

/**
 * Sends the order. Without a clear answer it may have been placed and paid nevertheless, so the
 * service is asked for it before anybody hears of a failure.
 */
export async function sendOrder(
  request: Pick<OrderRequest, "orderId">,
  token: Token,
  network: Pick<Network, "networkFailed">,
  send = (order: object) => ApiServices.Cart.submitOrder(order, token),
): Promise<PlacedOrder> {
  const [refusal, placed] = await handle(answerInTime(send(request), network));
  if (placed?.orderId) return placed;
  if (refusal && isClear(refusal)) throw refusal;
  const found = await findPlacedOrder(request.orderId, token);
  if (found) return found;
  // It may still be carried out.
  if (refusal instanceof NoAnswer) throw new UnknownOutcome();
  throw refusal ?? new UIError(null);
}

/** Says only that the order is there already, or that another service was silent. */
const unclearCodes = ["CRT443", "ERROR_REQUEST_FAILED_OR_TIMED_OUT"];

function isClear(refusal: unknown) {
  const { code, statusCode } = (refusal instanceof UIError && refusal.errors?.[0]) || {};
  return Boolean(code) && Number(statusCode) < 500 && !unclearCodes.includes(code ?? "");
}

const mostQuestions = 5;
const pause = 1000;

/** Nothing when the service knows the order only as a cart. */
async function findPlacedOrder(orderId: string, token: Token): Promise<PlacedOrder | null> {
  for (let question = 1; question <= mostQuestions; question += 1) {
    const [, answer] = await handle(ApiServices.Confirmation.getLastOrder(orderId, token));
    const order = answer?.order;
    if (order) return order.submittedDate ? order : null;
    if (question < mostQuestions) await new Promise((next) => setTimeout(next, pause));
  }
  throw new UnknownOutcome();
}
