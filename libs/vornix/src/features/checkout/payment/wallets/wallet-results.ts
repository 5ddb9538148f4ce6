import type { PayPalApproval } from "vornix/core/platform-util";

/** The approval from Apple Pay's or Google Pay's sheet. */
export type WalletResult = Record<string, unknown>;

/** The gateway's token for a PayPal account. */
interface PayPalToken {
  authStatus: string;
  expiryMonth?: string;
  expiryYear?: string;
  paypalToken?: string;
  alias?: string;
  fdAuthorizationId: string;
  sHostExtraInfo: string;
}

export interface PayPalData {
  tokenData?: PayPalToken;
  approvalData: PayPalApproval["approval"];
  deviceData?: string;
}
