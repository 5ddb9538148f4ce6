import type { Page, Route } from "playwright-core";
import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { returnAfterTimeout } from "./background";
import { chooseTomorrow } from "./choose-tomorrow";
import { enterCard, enterContact, refusedCard } from "./enter-details";
import { enterAccount, openAsReturningGuest, press } from "./open-app";
import { proceedToPayment } from "./proceed-to-payment";
import { chargedFor, orderIdOf, sandboxRecords } from "./two-screens";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true });
const choose = (page: Page, name: string) => page.getByRole("radio", { name }).click();

/** Adds a soup to the cart, and opens the payment. Returns the order's id. */
async function openPayment(page: Page) {
  await button(page, /ADD TO CART/i).click();
  // Not for an earlier day: other tests' orders could fill its pickup times.
  await chooseTomorrow(page, 4);
  await press(page, "Confirm");
  await proceedToPayment(page);
  return orderIdOf(page);
}

/** Places the order, and drops either the request or only its response. */
async function placeWithoutResponse(page: Page, arrives: boolean) {
  const breakOff = async (route: Route) => {
    if (arrives) await route.fetch();
    await route.abort("connectionreset");
  };
  await page.route(/order\/submit/, breakOff, { times: 1 });
  await press(page, "Place Order");
  await button(page, "RETRY").waitFor();
}

const soup = `/menu/dishes/${dishId("minestrone")}`;

test.each([
  ["an order that had arrived is confirmed", true, undefined, "Thank you, Kim!", 1],
  ["an order that RETRY places is confirmed", false, undefined, "Thank you, Kim!", 1],
  [
    "a card that is declined at RETRY shows an error",
    false,
    refusedCard,
    "Your bank declined the card.",
    0,
  ],
] as const)("after 20 minutes in the background, %s", async (_, arrives, card, words, payments) => {
  const page = await openAsReturningGuest("PQ", soup);
  const order = await openPayment(page);
  await choose(page, "Credit/Debit Card");
  await enterContact(page);
  await page.getByLabel("Phone number", { exact: true }).fill("4075550142");
  await enterCard(page, card);
  await placeWithoutResponse(page, arrives);
  await returnAfterTimeout(page);
  await press(page, "RETRY");
  await page.getByText(words).waitFor();
  expect(await chargedFor(page, order)).toHaveLength(payments);
});

/** Ends the member's session: services reject orders, and treat other calls as a new guest's. */
async function endSession(page: Page) {
  await page.context().clearCookies();
  await page.route(/\/api\//, async (route) => {
    const { authorization, ...headers } = await route.request().allHeaders();
    const isOrder = route.request().url().includes("order/submit");
    await (isOrder ? route.fulfill({ status: 401, json: {} }) : route.continue({ headers }));
  });
}

test("if a member's session ends before RETRY, a message says that the order isn't confirmed yet", async () => {
  const page = await openAsReturningGuest("PQ", soup);
  const order = await openPayment(page);
  await press(page, "Log In");
  await enterAccount(page);
  await page.getByText("1111", { exact: true }).click();
  await page.getByLabel("CVV", { exact: true }).fill("123");
  await placeWithoutResponse(page, true);
  await endSession(page);
  await press(page, "RETRY");
  await page.getByText("Not Confirmed Yet").waitFor();
  await press(page, "OK");
  // If the new session loads late, the app says first that the old one has expired.
  const next = page.getByText(/Your cart is empty|Session Expired/);
  await next.filter({ visible: true }).first().waitFor();
  expect(await chargedFor(page, order)).toHaveLength(1);
  expect((await sandboxRecords(page)).placedOrders.map(({ id }) => id)).toContain(order);
});
