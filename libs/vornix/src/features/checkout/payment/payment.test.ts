import { afterEach, expect, test } from "vitest";
import { openTestApp, type TestAppOptions } from "vornix/core/testing/test-app";
import { Payment } from "./payment";

type App = ReturnType<typeof openTestApp>;
const opened: App[] = [];

afterEach(() => {
  for (const { root } of opened.splice(0)) root.clearAll();
});

/** The app with its payment store, for a guest of the sandbox or for one without an account. */
async function open(login?: string, options?: TestAppOptions) {
  const app = openTestApp({ factories: { payment: (root) => new Payment(root) }, ...options });
  opened.push(app);
  await app.root.init();
  if (login) {
    app.signInPageAnswers(login);
    await app.root.user.doLogin();
  }
  await app.root.initComponent("Checkout");
  const { payment } = app.root;
  if (!payment) throw new Error("No payment store");
  return { ...app, payment };
}

test("A signed-in guest finds the saved cards", async () => {
  const { payment } = await open("ana@example.com");
  await payment.fetchAndUpdatePaymentMethods();
  expect(payment.creditCards.length).toBeGreaterThan(0);
  expect(payment.giftCards.length).toBeGreaterThan(0);
});
