/** Replaces the code for a timeout with a text for the guest. Returns other reasons unchanged. */
export const readReason = <Reason>(reason: Reason) =>
  reason === "REQUEST_TIMEOUT"
    ? "Your payment request has been timed out. Please try again."
    : reason;
