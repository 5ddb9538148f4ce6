import { onTestFinished, vi } from "vitest";
import { openTestApp, type TestAppOptions } from "vornix/core/testing/test-app";
import { Payment } from "../payment";

// Encrypting cards is slow while other tests run in parallel.
vi.setConfig({ testTimeout: 60_000 });

/** Opens an app with a payment store. `login` signs in one of the sandbox's guests. */
export async function openPayment(login?: string, options?: TestAppOptions) {
  const app = openTestApp({ factories: { orderPayment: (root) => new Payment(root) }, ...options });
  onTestFinished(() => app.root.clearAll());
  await app.root.init();
  if (login) {
    app.mockSignIn(login);
    await app.root.user.doLogin();
  }
  await app.root.initComponent("Checkout");
  const { payment } = app.root;
  if (!payment) throw new Error("No payment store");
  await payment.fetchAndUpdatePaymentMethods();
  return { ...app, payment };
}

/** Valid values for the card form. */
export const card = (cNumber: string) => ({
  cNumber,
  firstAndLastName: "Ann Lee",
  expiry: "12/35",
  cvv: "737",
  zipCode: "32801",
  addressLine1: "1 Quay",
  city: "Orlando",
  state: "FL",
  country: "US",
});

/** Adds a gift card without asking the services for its balance. */
export function enterGiftCard(payment: Payment, gcNumber: string, gcBalance: number) {
  Object.assign(payment.giftCardInfo, { gcNumber, gcBalance });
  payment.addNewGiftCard();
}
