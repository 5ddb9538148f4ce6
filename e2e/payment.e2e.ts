import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { dishId } from "../sandbox/world/menu/catalogue";
import { chooseTomorrow } from "./choose-tomorrow";
import { enterCard, enterContact, refusedCard } from "./enter-details";
import { artefacts, enterAccount, openAsReturningGuest, press } from "./open-app";
import { proceedToPayment } from "./proceed-to-payment";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true });
const choose = (page: Page, way: string) => page.getByRole("radio", { name: way }).click();

/** Adds salads for tomorrow to the cart, and opens the payment page. */
async function goToPayment(page: Page, salads = 1) {
  await page.goto(`/menu/dishes/${dishId("minestrone")}?brand=PQ`);
  await button(page, "Add Caesar Salad").click();
  await chooseTomorrow(page);
  await press(page, "Confirm");
  const dish = page.getByRole("dialog").filter({ hasText: "Quick Add" });
  const more = dish.getByRole("button", { name: "increase quantity" });
  for (let count = 1; count < salads; count++) await more.click();
  await dish.getByRole("button", { name: /ADD TO CART/i }).click();
  await proceedToPayment(page);
  await page.getByText("Payment Methods", { exact: true }).scrollIntoViewIfNeeded();
}

/** The total at the bottom of the page, in cents. */
const toPay = async (page: Page) => {
  const amounts = await page.getByText(/^\$\d+\.\d\d$/).allTextContents();
  return Math.round(Number(amounts.at(-1)?.slice(1)) * 100);
};

/** Places the order with a double click. Returns each payment's method and amount in cents. */
async function placeOrder(page: Page, label: string) {
  const submitted = page.waitForResponse((response) => response.url().includes("/order/submit"));
  await button(page, label).dblclick();
  const { response } = (await (await submitted).json()) as { response: { order: CommerceOrder } };
  await page.getByText("Order Confirmation").first().waitFor();
  return (response.order.paymentGroup ?? []).map(({ paymentMethod, amount, tipAmount }) => [
    paymentMethod,
    Math.round(((amount ?? 0) + (tipAmount ?? 0)) * 100),
  ]);
}

test("a guest without an account pays with a second card after the bank has refused the first", async () => {
  const page = await openAsReturningGuest();
  await goToPayment(page);
  await choose(page, "Credit/Debit Card");
  await enterContact(page);
  await page.getByLabel("Phone number", { exact: true }).fill("4075550142");
  await enterCard(page, refusedCard);
  await page.getByLabel("CVV").fill("73");
  await press(page, "Place Order");
  await page.getByText("Please enter all required fields.").waitFor();
  await press(page, "OK");
  await page.getByText("Missing Details").waitFor({ state: "detached" });
  await page.getByText("Please enter a valid security code").waitFor();
  await page.screenshot({ path: `${artefacts}/payment-missing.png` });

  await page.getByLabel("CVV").fill("737");
  await press(page, "Place Order");
  await page.getByText("Your bank declined the card.").waitFor();
  await press(page, "OK");
  await page.getByLabel("Card Number").fill("5500000040001111");
  const total = await toPay(page);
  expect(await placeOrder(page, "Place Order")).toEqual([["creditCard", total]]);
});

test("a member pays with two gift cards, and the rest with a saved card", async () => {
  const page = await openAsReturningGuest();
  await goToPayment(page, 7);
  const total = await toPay(page);
  await button(page, "Log In").click();
  await enterAccount(page);
  const sheet = page.getByRole("dialog", { name: "Add Gift Card" });
  for (const number of ["6006491000000010", "6006491000000050"]) {
    await page.getByText("ADD NEW").click();
    await sheet.getByLabel("enter gift card number").fill(number);
    await sheet.getByLabel("Enter gift card pin").fill("1234");
    await press(page, "ADD CARD");
    await press(page, "I’m not a robot");
    await page.getByText(`Ending With ${number.slice(-4)}`).waitFor();
  }
  await page.getByText("1111", { exact: true }).click();
  await page.getByLabel("CVV", { exact: true }).fill("123");
  await page.getByText(/will be charged from your Credit\/Debit Card/).scrollIntoViewIfNeeded();
  await page.screenshot({ path: `${artefacts}/payment-gift-cards.png` });
  const rest = total - 6000;
  expect(await toPay(page)).toBe(rest);
  expect(await placeOrder(page, "Place Order")).toEqual([
    ["giftCard", 1000],
    ["giftCard", 5000],
    ["creditCard", rest],
  ]);
});

test("a cancelled wallet payment shows a message, and an approved one is charged once", async () => {
  const page = await openAsReturningGuest();
  await goToPayment(page);
  await enterContact(page);
  await page.getByLabel("Phone number", { exact: true }).fill("4075550142");
  await choose(page, "Apple Pay");
  await button(page, "Pay With Apple Pay").dblclick();
  await page.getByText(/^Pay \$/).waitFor();
  await page.screenshot({ path: `${artefacts}/payment-wallet.png` });
  await press(page, "Cancel");
  await page.getByText("Apple Pay cancelled. Please try again.").waitFor();
  await press(page, "OK");
  const total = await toPay(page);
  const payments = placeOrder(page, "Pay With Apple Pay");
  await press(page, "Approve");
  expect(await payments).toEqual([["digitalWalletPayPaymentGroup", total]]);
});
