/*
 * Tests delivery from the address form to the order that results. Some tests picture the quote in
 * five brands; the longest one takes a single order from pickup through a refused and an accepted
 * quote to delivery, and back to pickup. After each stage it reads the order with `sandboxOrder`,
 * because what the page shows doesn't prove what was stored. Its steps build on each other and
 * can't be reordered.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { chooseTomorrow } from "./choose-tomorrow";
import { artefacts, openAsReturningGuest, press } from "./open-app";
import { sandboxOrder } from "./sandbox-order";

/**
 * Values of `type` in the orders that `sandboxOrder` returns.
 */
const PICKUP = 0;
const DELIVERY = 6;

/** Returns a town where restaurants still deliver today. */
function openTown() {
  // `h23` counts hours from 0 to 23, so midnight is 0, and the text is a bare number that `Number`
  // can read.
  const options = { hour: "numeric", hourCycle: "h23", timeZone: "America/New_York" } as const;
  const hour = Number(new Intl.DateTimeFormat("en", options).format(new Date()));
  // Torrance is three hours behind New York: at 19:00 there it is only 16:00 in Torrance. At 18:59
  // the hour is 18, which still gives Orlando.
  return hour < 19 ? "Orlando" : "Torrance";
}

const picture = (page: Page, name: string) =>
  page.screenshot({ path: `${artefacts}/delivery-${name}.png` });
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

async function openDelivery(page: Page) {
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByText("Togo Delivery", { exact: true }).click();
}

/**
 * Typing isn't enough: the address must be picked from the suggestions, whose button carries the
 * street and the town.
 */
async function pickAddress(page: Page, street: string) {
  const address = `${street}, ${openTown()}`;
  await page.getByLabel("Enter address*").fill(address);
  await page.getByRole("button", { name: address }).click();
}

/** Makes the next request for a delivery quote fail with this error. */
const refuseQuote = (page: Page, errorCode: string) => {
  const errors = [{ errorCode, errorMessage: "Not now" }];
  // The route serves a single request and then steps aside, so the next quote is answered
  // normally. Call this before the press that asks for the quote.
  return page.route(/create-quote/, (route) => route.fulfill({ status: 500, json: { errors } }), {
    times: 1,
  });
};

test.each(["DZ", "QN", "A38", "NQ", "JX"])("brand %s shows a delivery quote", async (brand) => {
  const page = await openAsReturningGuest(brand);
  await openDelivery(page);
  await pickAddress(page, "12 Main Street");
  await picture(page, `address-${brand}`);
  await press(page, "Continue");
  await page.getByText("Great news!").waitFor();
  await picture(page, `quote-${brand}`);
});

test("a refused delivery leaves the order unchanged, and can be switched to pickup", async () => {
  const page = await openAsReturningGuest("PQ", `/menu/dishes/${dishId("caesar-salad")}`);
  await page.getByRole("button", { name: /ADD TO CART/i }).click();
  // Today's times may fill up during the test.
  await chooseTomorrow(page);
  await press(page, "Confirm");
  await page.getByText("Item(s) added to cart").waitFor();
  await press(page, "Close");
  await page.getByText("Now Offering Delivery!").waitFor();
  await press(page, "Pickup");
  // Keep the whole order, to compare it after the refusal and after the quote.
  const pickup = await sandboxOrder(page);
  expect(pickup).toMatchObject({ type: PICKUP, dishes: 1 });

  await openDelivery(page);
  await page.getByLabel("Enter address*").fill("12 Ma");
  await page.getByRole("button", { name: "12 Ma Street, Orlando" }).waitFor();
  await picture(page, "suggestions");
  // The address has been typed but not picked, so the form can't continue yet.
  expect(await button(page, "Continue").isDisabled()).toBe(true);

  await refuseQuote(page, "DELIVERY-1");
  await pickAddress(page, "12 Main Street");
  await page.getByLabel("Suite / Apartment #").fill("4 B");
  await press(page, "Continue");
  await page.getByText("Delivery is currently unavailable").waitFor();
  await press(page, "Close");
  expect(await sandboxOrder(page)).toEqual(pickup);

  // The same form is sent again. The refusal was used up by the first request, so this one gets a
  // quote.
  await press(page, "Continue");
  await page.getByText("Great news!").waitFor();
  await page.getByText("12 Main Street 4 B").waitFor();
  await picture(page, "quote");
  // A quote alone doesn't change the order; only the next Continue does.
  expect(await sandboxOrder(page)).toEqual(pickup);
  // The form has a Continue button too, so `last()` takes the one that comes later in the page.
  // The double click shows that a hasty guest still ends up on the menu with one dish in the
  // order.
  await button(page, "Continue").last().dblclick();
  await page.getByRole("tab", { name: "Menu", exact: true, selected: true }).waitFor();
  const delivery = { type: DELIVERY, dishes: 1, address: "12 Main Street", suite: "4 B" };
  expect(await sandboxOrder(page)).toMatchObject(delivery);

  await openDelivery(page);
  await refuseQuote(page, "ORD-421");
  await pickAddress(page, "7 Lake Drive");
  await press(page, "Continue");
  await page.getByText("Your order cannot be placed at this time").waitFor();
  await picture(page, "refused");
  // The order keeps its earlier address, 12 Main Street, and doesn't take over the refused 7 Lake
  // Drive.
  expect(await sandboxOrder(page)).toMatchObject(delivery);
  await press(page, "Switch to pickup");
  await page.getByRole("tab", { name: "Menu", exact: true, selected: true }).waitFor();
  expect(await sandboxOrder(page)).toMatchObject({ type: PICKUP, dishes: 1 });
});
