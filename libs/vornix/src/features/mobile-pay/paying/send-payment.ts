import ApiServices from "vornix/api/api-services";
import { answerIn } from "vornix/api/errors/answer-in";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { Token } from "vornix/api/services/service";
import type { TableCheck } from "vornix/api/types/check-types";
import { untilKnown } from "vornix/foundation/guards/until-known";
import { handle } from "vornix/foundation/handle";
import { MobilePayPaymentFailure } from "vornix/foundation/mobile-pay-faults";
import { isSettled } from "../lookup/load-failures";
import type { PaymentRequest } from "./payment-request";

/** Its payments are all of the check, or there is nothing more to pay, whoever has paid it. */
export type PaymentAnswer = TableCheck | "settled";

export const balanceOf = (check: TableCheck) => check.order?.balance?.value;
export const paymentsOn = (check: TableCheck | null | undefined) =>
  check?.order?.paymentItems?.paymentItem ?? [];

/**
 * Sends a payment. Without a clear answer it may have been taken nevertheless, so the check is looked
 * up before anybody hears of a failure. It rejects with the refusal, or with `UnknownOutcome`.
 */
export async function sendPayment(
  request: PaymentRequest,
  token: Token,
  before: TableCheck | null | undefined,
): Promise<PaymentAnswer> {
  const [refusal, answer] = await handle(ApiServices.Check.payCheck(request, token));
  if (answer?.order) return answer;
  const said = answerIn(refusal);
  // The service may have taken it when it came for the first time.
  const isOverPaid = firstErrorOf(refusal).code === MobilePayPaymentFailure.ERROR_CHECK_OVER_PAID;
  if (said === "refused" && !isOverPaid) throw refusal;
  const found = await findPayment(request.paymentCode, token, before, said !== "nothing");
  if (!found) throw refusal ?? new Error("The payment has not arrived");
  return found;
}

/** Nothing when it hasn't been taken, and no service is at work on it any more. */
const findPayment = (
  paymentCode: string,
  token: Token,
  before: TableCheck | null | undefined,
  isServiceDone: boolean,
) =>
  untilKnown<PaymentAnswer | null>(async () => {
    const [failure, check] = await handle(
      ApiServices.Check.getCheckDetails(token, { paymentCode }),
    );
    if (isSettled(firstErrorOf(failure).code)) return "settled";
    if (!check?.order) return undefined;
    const isPaidMore = paymentsOn(check).length > paymentsOn(before).length;
    if (isPaidMore || (balanceOf(check) ?? 1) <= 0) return check;
    return isServiceDone ? null : undefined;
  });
