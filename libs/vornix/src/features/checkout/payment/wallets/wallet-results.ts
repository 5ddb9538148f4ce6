import type { PayPalApproval } from "vornix/core/platform-util";

/** What the sheet of Apple Pay or Google Pay ends with; it goes on to the services as it is. */
export type WalletResult = Record<string, unknown>;

/** The gateway's stand-in for a PayPal account. */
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
