type Result = Record<string, unknown> | null | undefined;

export interface ApplePay {
  canMakePayments(networks: string[]): Promise<boolean>;
  performApplePay(request: object, merchantId: string): Promise<Result>;
  /** Closes the sheet and shows success or failure. */
  completeApplePay(succeeded: boolean): Promise<void>;
}

export interface GooglePay {
  setEnvironment(environment: "TEST" | "PRODUCTION"): void;
  isReadyToPay(request: object): Promise<boolean>;
  requestPayment(request: object): Promise<Result>;
}

/** PayPal's sheet for saving an account for later payments. */
export interface PayPalVault {
  startCheckout(request: object, second: unknown): Promise<Result>;
}
