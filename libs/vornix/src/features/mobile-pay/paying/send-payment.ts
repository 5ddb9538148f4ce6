import ApiServices from "vornix/api/api-services";
import { classifyFailure, isFromRetry } from "vornix/api/errors/classify-failure";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { Token } from "vornix/api/services/service";
import type { TableCheck } from "vornix/api/types/check-types";
import { pollOutcome } from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import { MobilePayPaymentFailure } from "vornix/foundation/mobile-pay-faults";
import { isSettled } from "../lookup/load-failures";
import type { PaymentRequest } from "./payment-request";

/** The check with all its payments, or "settled" if it is already paid or closed. */
export type PaymentResponse = TableCheck | "settled";

export const balanceOf = (check: TableCheck) => check.order?.balance?.value;
export const paymentsOn = (check: TableCheck | null | undefined) =>
  check?.order?.paymentItems?.paymentItem ?? [];

/** These codes open `Route.CHECK_UPDATED`. */
const changedCheckCodes: unknown[] = [
  MobilePayPaymentFailure.ERROR_CHECK_NOT_FOUND,
  MobilePayPaymentFailure.ERROR_CHECK_CLOSED,
  MobilePayPaymentFailure.ERROR_CHECK_VERSION_MISMATCH,
  MobilePayPaymentFailure.ERROR_CHECK_LOCKED,
];

/**
 * Sends a payment. If its result is unclear, looks the check up, because the payment may have been
 * accepted. If the result stays unclear, rejects with `UnknownOutcome` or, if a retry was refused
 * because the check has changed, with that refusal.
 */
export async function sendPayment(
  request: PaymentRequest,
  token: Token,
  before: TableCheck | null | undefined,
): Promise<PaymentResponse> {
  const [refusal, response] = await handle(ApiServices.Check.payCheck(request, token));
  if (response?.order) return response;
  const outcome = classifyFailure(refusal);
  const { code } = firstErrorOf(refusal);
  if (isFromRetry(refusal) && changedCheckCodes.includes(code)) {
    // Only a fully paid check counts: a new partial payment may be another guest's.
    const check = await lookUpCheck(request.paymentCode, token);
    if (check && isPaidOff(check)) return check;
    throw refusal;
  }
  // An overpaid check may mean that the first try was accepted.
  const isOverPaid = code === MobilePayPaymentFailure.ERROR_CHECK_OVER_PAID;
  if (outcome === "refused" && !isOverPaid) throw refusal;
  const found = await findPayment(request.paymentCode, token, before, outcome !== "nothing");
  if (!found) throw refusal ?? new Error("The payment has not arrived");
  return found;
}

/** Resolves to null if the payment isn't on the check, and no service is still processing it. */
const findPayment = (
  paymentCode: string,
  token: Token,
  before: TableCheck | null | undefined,
  isServiceDone: boolean,
) =>
  pollOutcome<PaymentResponse | null>(async () => {
    const check = await lookUpCheck(paymentCode, token);
    if (!check || check === "settled") return check;
    if (isPaidOff(check) || paymentsOn(check).length > paymentsOn(before).length) return check;
    return isServiceDone ? null : undefined;
  });

const isPaidOff = (check: PaymentResponse) => check === "settled" || (balanceOf(check) ?? 1) <= 0;

/** Resolves to undefined if the check can't be loaded. */
async function lookUpCheck(
  paymentCode: string,
  token: Token,
): Promise<PaymentResponse | undefined> {
  const [failure, check] = await handle(ApiServices.Check.getCheckDetails(token, { paymentCode }));
  if (isSettled(firstErrorOf(failure).code)) return "settled";
  return check?.order ? check : undefined;
}
