import type { PayPalApproval } from "vornix/core/platform-util";
import type { Payment } from "../payment";
import type { WalletResult } from "../wallets/wallet-results";

/** How a wallet's sheet has ended without an approval. */
export interface SheetStatus {
  statusCode: string;
  statusMessage: string;
}

/**
 * What the payment's widgets ask of the store that takes the money. The checkout's and Mobile Pay's
 * offer the same names, and `payment.flow` says which of them is meant. Each tells the guest of every
 * failure by itself, and nothing here rejects.
 */
export interface PayingStore {
  /** Answers whether the payment can begin. Otherwise the guest has been told what is missing. */
  validateSubmitOrder(): boolean;
  tokenizeCreditCardAndHandleErrors(): Promise<unknown>;

  /** Without an approval they say that the wallet can't pay. */
  onApplePayAuthorized(approval: { payment: WalletResult | null }): Promise<boolean>;
  onGooglePayAuthorized(approved: WalletResult | null, setsTimeFirst: false): Promise<unknown>;
  payPalSubmitOrder(
    approval: PayPalApproval["approval"],
    deviceData: string | undefined,
  ): Promise<unknown>;
  applePayCancel(): unknown;
  googlePayCancel(status: SheetStatus): unknown;
  payPalCancel(status: SheetStatus): unknown;
  applePayErrored(status: SheetStatus): unknown;
  googlePayErrored(status: SheetStatus): unknown;
  payPalErrored(status: SheetStatus): unknown;
}

/** Mobile Pay's store while a check is being paid at a table. */
export const checkPayingStore = ({ isMobilePayFlowActive, rootStore }: Payment) =>
  isMobilePayFlowActive ? rootStore.mobilePay : null;
