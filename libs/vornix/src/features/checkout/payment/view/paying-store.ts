import type { PayPalApproval } from "vornix/core/platform-util";
import type { Payment } from "../payment";
import type { WalletResult } from "../wallets/wallet-results";

/** The status of a wallet's sheet that has closed without an approval. */
export interface SheetStatus {
  statusCode: string;
  statusMessage: string;
}

/** The methods that payment widgets call to pay for an order or a check. */
export interface PayingStore {
  /** Returns whether the payment can start. */
  validateSubmitOrder(): boolean;
  tokenizeCreditCardAndHandleErrors(): Promise<unknown>;

  /** This and the next two methods show an error if there is no approval. */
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

/** Returns the Mobile Pay store if the payment belongs to it, otherwise null. */
export const activeMobilePay = ({ isMobilePayFlowActive, rootStore }: Payment) =>
  isMobilePayFlowActive ? rootStore.mobilePay : null;
