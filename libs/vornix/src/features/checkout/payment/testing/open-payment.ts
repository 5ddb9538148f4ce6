import { onTestFinished, vi } from "vitest";
import { openTestApp, type TestAppOptions } from "vornix/core/testing/test-app";
import { Payment } from "../payment";

// Cards are encrypted for real, which takes its time while other tests run beside these.
vi.setConfig({ testTimeout: 60_000 });

/** The app with its payment store, for a guest of the sandbox or for one without an account. */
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

/** What a guest types into the card form. */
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

/** A gift card as the entry form holds it once its balance is known. */
export function enterGiftCard(payment: Payment, gcNumber: string, gcBalance: number) {
  Object.assign(payment.giftCardInfo, { gcNumber, gcBalance });
  payment.addNewGiftCard();
}
