import type { PayPalApproval } from "vornix/core/platform-util";
import {
  showPaymentNotSent,
  snapshotPayment,
} from "vornix/features/checkout/payment/agreed-payment";
import type { WalletResult } from "vornix/features/checkout/payment/wallets/wallet-results";
import { type DialogueCode, DialogueCodes } from "vornix/foundation/dialogue-codes";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import type { MobilePay } from "../mobile-pay";
import { recordError } from "../reports";
import { showDialog } from "../show-dialog";

/** Why a wallet's payment was cancelled or has failed. */
export interface SheetStatus {
  statusCode?: string;
  statusMessage?: string;
}

function showWithCode(store: MobilePay, code: DialogueCode, title: string, message: string) {
  store.checkModel.dialogueCode = code;
  showDialog(store, title, message);
}

function showUnapproved(store: MobilePay, code: DialogueCode, title: string, wallet = title) {
  const message = `${wallet} authorization failed. Please try again.`;
  showWithCode(store, code, title, message);
  recordError(store, title, message);
}

const approvals = {
  "Apple Pay": {
    approval: "applePayAuthorization",
    code: DialogueCodes.APPLE_PAY_AUTHORIZATION_FAILED,
  },
  "Google Pay": {
    approval: "googlePayAuthorization",
    code: DialogueCodes.GOOGLE_PAY_AUTHORIZATION_FAILED,
  },
} as const;

/** Pays with a wallet's approval. Resolves to "NOT_APPROVED" if there is none. */
export async function payByWallet(
  store: MobilePay,
  wallet: keyof typeof approvals,
  approved: WalletResult | null | undefined,
): Promise<"PAID" | "NOT_PAID" | "NOT_APPROVED"> {
  const { approval, code } = approvals[wallet];
  const { payment } = store;
  payment[approval] = approved ?? null;
  if (!approved) {
    showUnapproved(store, code, wallet);
    return "NOT_APPROVED";
  }
  const { status } = await store.payCheck();
  if (status === "SUCCESS") return "PAID";
  // An approval is valid for one payment only.
  payment[approval] = null;
  return "NOT_PAID";
}

export async function payByPayPal(
  store: MobilePay,
  approvalData: PayPalApproval["approval"] | null | undefined,
  deviceData: string | null | undefined,
) {
  const { payment, appAttributes } = store;
  const { PAYPAL_PAYMENT_FAILED, PAYPAL_AUTHORIZATION_FAILED } = DialogueCodes;
  if (!approvalData || !deviceData) {
    showUnapproved(store, PAYPAL_AUTHORIZATION_FAILED, "PayPal Payment", "PayPal");
    return;
  }
  payment.payPalData = { approvalData, deviceData };
  if (payment.flow === PaymentFlow.MPAY_OPCIO) {
    const { paymentCorrelationId, partialAVSmerchantID } = appAttributes ?? {};
    const isAsApproved = snapshotPayment(payment);
    const [failure] = await handle(
      payment.tokenizePayPalRSA(
        paymentCorrelationId,
        approvalData,
        deviceData,
        partialAVSmerchantID,
        "MOBILE_PAY",
      ),
    );
    if (!isAsApproved()) return showPaymentNotSent(store.rootStore);
    if (failure) {
      showUnapproved(store, PAYPAL_PAYMENT_FAILED, "PayPal Payment Failed", "PayPal");
      return;
    }
  }
  await store.payCheck();
}

const cancels = {
  "Apple Pay": DialogueCodes.APPLE_PAY_PAYMENT_CANCELLED,
  "Google Pay": DialogueCodes.GOOGLE_PAY_PAYMENT_CANCELLED,
  PayPal: DialogueCodes.PAYPAL_PAYMENT_CANCELLED,
} as const;

export function afterCancel(store: MobilePay, wallet: keyof typeof cancels, status?: SheetStatus) {
  const message =
    wallet === "PayPal"
      ? "PayPal payment cancelled. Please try again."
      : `${wallet} cancelled. Please try again.`;
  showWithCode(store, cancels[wallet], wallet, message);
  recordError(store, status ? JSON.stringify(status) : message);
}

export function afterFailure(store: MobilePay, errorCode: string, status?: SheetStatus) {
  Logger.log(`${errorCode}: ${status?.statusCode} ${status?.statusMessage}`);
  recordError(store, errorCode, JSON.stringify(status ?? {}));
}
