/** The result of submitting an order or a purchase of gift cards. */
export interface SubmitResult {
  status: "SUCCESS" | "ERROR";
  /** Why it failed: a code of the app or of the service. */
  faultCode?: string;
  /** The service's own code, if `faultCode` is one of the app's. */
  serverCode?: string;
  /** A message for the guest. */
  reason?: string;
}
