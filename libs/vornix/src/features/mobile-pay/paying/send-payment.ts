import ApiServices from "vornix/api/api-services";
import { classifyFailure, isOfCopy } from "vornix/api/errors/classify-failure";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { Token } from "vornix/api/services/service";
import type { TableCheck } from "vornix/api/types/check-types";
import { untilKnown } from "vornix/foundation/guards/until-known";
import { handle } from "vornix/foundation/handle";
import { MobilePayPaymentFailure } from "vornix/foundation/mobile-pay-faults";
import { isSettled } from "../lookup/load-failures";
import type { PaymentRequest } from "./payment-request";

/** Its payments are all of the check, or there is nothing more to pay, whoever has paid it. */
export type PaymentResponse = TableCheck | "settled";

export const balanceOf = (check: TableCheck) => check.order?.balance?.value;
export const paymentsOn = (check: TableCheck | null | undefined) =>
  check?.order?.paymentItems?.paymentItem ?? [];

/** These lead to "Check updated", where the guest loads the check anew before they can pay. */
const changedCheckCodes: unknown[] = [
  MobilePayPaymentFailure.ERROR_CHECK_NOT_FOUND,
  MobilePayPaymentFailure.ERROR_CHECK_CLOSED,
  MobilePayPaymentFailure.ERROR_CHECK_VERSION_MISMATCH,
  MobilePayPaymentFailure.ERROR_CHECK_LOCKED,
];

/**
 * Sends a payment. Without a clear answer, or when only RETRY's copy is refused, it may have been taken
 * nevertheless, so the check is looked up before anybody hears of a failure. It rejects with the
 * refusal, or with `UnknownOutcome`.
 */
export async function sendPayment(
  request: PaymentRequest,
  token: Token,
  before: TableCheck | null | undefined,
): Promise<PaymentResponse> {
  const [refusal, answer] = await handle(ApiServices.Check.payCheck(request, token));
  if (answer?.order) return answer;
  const said = classifyFailure(refusal);
  const { code } = firstErrorOf(refusal);
  if (isOfCopy(refusal) && changedCheckCodes.includes(code)) {
    // A part that is paid by now may be somebody else's.
    const check = await lookUpCheck(request.paymentCode, token);
    if (check && isPaidOff(check)) return check;
    throw refusal;
  }
  // The service may have taken it when it came for the first time.
  const isOverPaid = code === MobilePayPaymentFailure.ERROR_CHECK_OVER_PAID;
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
  untilKnown<PaymentResponse | null>(async () => {
    const check = await lookUpCheck(paymentCode, token);
    if (!check || check === "settled") return check;
    if (isPaidOff(check) || paymentsOn(check).length > paymentsOn(before).length) return check;
    return isServiceDone ? null : undefined;
  });

const isPaidOff = (check: PaymentResponse) => check === "settled" || (balanceOf(check) ?? 1) <= 0;

/** Nothing when nobody answers. */
async function lookUpCheck(
  paymentCode: string,
  token: Token,
): Promise<PaymentResponse | undefined> {
  const [failure, check] = await handle(ApiServices.Check.getCheckDetails(token, { paymentCode }));
  if (isSettled(firstErrorOf(failure).code)) return "settled";
  return check?.order ? check : undefined;
}
