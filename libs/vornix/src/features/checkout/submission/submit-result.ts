/** What became of an order that the guest has placed. They know it already: a dialog has said so. */
export interface SubmitResult {
  status: "SUCCESS" | "ERROR";
  /** Why it failed, in the app's words or the service's. */
  faultCode?: string;
  /** The service's own code. */
  serverCode?: string;
  /** For wallets, whose sheets say it in their own way. */
  reason?: string;
}
