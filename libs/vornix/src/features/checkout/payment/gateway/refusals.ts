import { UIError } from "vornix/api/errors/ui-error";
import { ERRORS } from "vornix/foundation/errors";

const entriesOf = (failure: unknown) => (failure instanceof UIError && failure.errors) || [];

/** Returns the error for a failed request for an encryption key. */
export const keyRefusal = (failure: unknown) =>
  refusal(failure, ERRORS.ERROR_SESSION_TOKEN_FAILURE);

/** Returns the error for a failed check of a saved card's security code. */
export function securityCodeRefusal(failure: unknown) {
  const wrongCode = ERRORS.CVV_VALIDATION_ERROR;
  const isWrong = entriesOf(failure).some(({ message }) => message === wrongCode.message);
  return isWrong ? wrongCode : refusal(failure, wrongCode);
}

function refusal(failure: unknown, withoutReason: Error) {
  const codes = entriesOf(failure).map(({ code }) => code);
  if (!codes.length) return withoutReason;
  if (codes.includes("BFAULT")) return ERRORS.ERROR_MAX_ATTEMPTS_REACHED;
  if (codes.includes("TFAULT")) return ERRORS.ERROR_SESSION_TOKEN_FAILURE;
  return ERRORS.ERROR_TOKEN_UNKNOWN_FAULT_CASE;
}
