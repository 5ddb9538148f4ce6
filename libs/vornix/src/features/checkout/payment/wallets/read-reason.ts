/** Why a wallet has refused, in words for the guest. */
export const readReason = <Reason>(reason: Reason) =>
  reason === "REQUEST_TIMEOUT"
    ? "Your payment request has been timed out. Please try again."
    : reason;
