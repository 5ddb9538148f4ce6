/** The result of submitting an order or a purchase of gift cards. */
export interface SubmitResult {
  status: "SUCCESS" | "ERROR";
  /** Why it failed: a code of the app or of the service. */
  faultCode?: string;
  /** The service's own code for a rejected order. `faultCode` may be the app's instead. */
  serverCode?: string;
  /** A message for the guest. */
  reason?: string;
}
