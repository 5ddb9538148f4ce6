import type { Root } from "vornix/core/root";
import { Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { withinTime } from "vornix/foundation/timing";
import { showPaymentNotSent, snapshotPayment } from "../../agreed-payment";
import type { Payment } from "../../payment";
import type { PayingStore, SheetStatus } from "../paying-store";

/** After this time, the app stops waiting for a wallet's sheet. */
const sheetTimeout = 5 * 60_000;

interface SheetEndings {
  cancelled: Error;
  errored: Error;
  onCancel: (status: SheetStatus) => unknown;
  onError: (status: SheetStatus) => unknown;
  /** Called if the sheet's answer comes too late, or after the payment has changed. */
  onVoid?: () => Promise<unknown>;
}

/**
 * Covers the app while it waits for a wallet's sheet. Returns null if the sheet fails or is
 * cancelled, if its answer comes too late, or if the payment has changed meanwhile.
 */
async function openSheet<Answer>(
  root: Root,
  payment: Payment,
  sheet: Promise<Answer>,
  { cancelled, errored, onCancel, onError, onVoid }: SheetEndings,
): Promise<{ answer: Answer } | null> {
  const isAsShown = snapshotPayment(payment);
  payment.isSheetOpen = true;
  const [failure, answer] = await handle(root.cover(withinTime(sheet, sheetTimeout)));
  payment.isSheetOpen = false;
  if (!failure && isAsShown()) return { answer: answer as Answer };
  if (failure === cancelled || failure === errored) {
    // Don't call the callbacks for a changed payment: they may offer another way to pay.
    if (!isAsShown()) showPaymentNotSent(root);
    else (failure === cancelled ? onCancel : onError)(toStatus(failure));
  } else {
    const refuse = () => {
      showPaymentNotSent(root);
      return onVoid?.();
    };
    void ignoreFailure(sheet.then(refuse));
  }
  return null;
}

const toStatus = ({ name, message }: Error): SheetStatus => ({
  statusCode: name,
  statusMessage: message,
});

async function payByApplePay(root: Root, payment: Payment, store: PayingStore) {
  const { platformUtil } = root;
  const { applePayPaymentMerchantId, applePayPaymentRequest } = payment;
  const approval = await openSheet(
    root,
    payment,
    platformUtil.performApplePay(applePayPaymentMerchantId ?? "", applePayPaymentRequest),
    {
      cancelled: Errors.APPLE_PAY_CANCELLED,
      errored: Errors.APPLE_PAY_ERRORED,
      onCancel: () => store.applePayCancel(),
      onError: (status) => store.applePayErrored(status),
      onVoid: () => platformUtil.completeApplePay(false),
    },
  );
  if (!approval) return;
  const [, isPaid] = await handle(store.onApplePayAuthorized({ payment: approval.answer }));
  // The sheet stays open until this reports the result.
  await ignoreFailure(platformUtil.completeApplePay(Boolean(isPaid)));
}

async function payByGooglePay(root: Root, payment: Payment, store: PayingStore) {
  Logger.log("::gpay trigger");
  const sheet = root.platformUtil.performGooglePay(payment.googlePayPaymentRequest);
  const approval = await openSheet(root, payment, sheet, {
    cancelled: Errors.GOOGLE_PAY_CANCELLED,
    errored: Errors.GOOGLE_PAY_ERRORED,
    onCancel: ({ statusMessage }) =>
      store.googlePayCancel({ statusCode: "CANCELLED", statusMessage }),
    onError: (status) => store.googlePayErrored(status),
  });
  if (approval) await store.onGooglePayAuthorized(approval.answer, false);
}

async function payByPayPal(root: Root, payment: Payment, store: PayingStore) {
  Logger.log("::pay pal trigger");
  const sheet = root.platformUtil.performPayPal(null, payment.payPalPaymentRequest);
  const approval = await openSheet(root, payment, sheet, {
    cancelled: Errors.PAYPAL_CANCELLED,
    errored: Errors.PAYPAL_ERRORED,
    onCancel: (status) => store.payPalCancel(status),
    onError: (status) => store.payPalErrored(status),
  });
  const { approval: account, deviceData } = approval?.answer ?? {};
  if (account) await store.payPalSubmitOrder(account, deviceData);
}

/** Each function opens its wallet's sheet, and passes the approval to the paying store. */
export const wallets = {
  [OnlinePaymentTypes.APPLE_PAY]: payByApplePay,
  [OnlinePaymentTypes.GOOGLE_PAY]: payByGooglePay,
  [OnlinePaymentTypes.PAYPAL]: payByPayPal,
};

export const isWallet = (type: OnlinePaymentTypes): type is keyof typeof wallets =>
  Object.hasOwn(wallets, type);
