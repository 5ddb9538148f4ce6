import type { Root } from "vornix/core/root";
import type { Checkout } from "vornix/features/checkout/checkout";
import type { MobilePay } from "vornix/features/mobile-pay/mobile-pay";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { Payment } from "../../payment";
import { activeMobilePay } from "../paying-store";
import { isWallet, wallets } from "./pay-by-wallet";

function canBegin(checkout: Checkout | null, mobilePay: MobilePay | null) {
  if (mobilePay) return mobilePay.validateSubmitOrder();
  if (!checkout) return false;
  const { contactInfoModel: contact } = checkout;
  contact.showFormError = !contact.isValid;
  return contact.isValid;
}

async function payForOrder(root: Root, payment: Payment, checkout: Checkout) {
  const wallet = payment.activeOtherOptionTab;
  if (!isWallet(wallet)) return checkout.submitOrder(false);
  // A delivery's quote may be outdated. The guest has to see the new one before approving the
  // payment.
  const isDelivery = checkout.cartOrder?.orderType === ORDER_TYPES.TOGO_DELIVERY;
  if (isDelivery && !checkout.validateSubmitOrder()) return;
  await wallets[wallet](root, payment, checkout);
}

async function payForCheck(root: Root, payment: Payment, mobilePay: MobilePay) {
  const wallet = payment.activeOtherOptionTab;
  if (isWallet(wallet)) await wallets[wallet](root, payment, mobilePay);
  else await mobilePay.payCheck();
}

/** Starts the payment. Returns null if it can't start, else a promise that never rejects. */
export function beginPayment(root: Root, payment: Payment): Promise<unknown> | null {
  const { checkout } = root;
  const mobilePay = activeMobilePay(payment);
  if (!canBegin(checkout, mobilePay)) return null;
  if (mobilePay) return ignoreFailure(payForCheck(root, payment, mobilePay));
  return checkout && ignoreFailure(payForOrder(root, payment, checkout));
}
