import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { chooseTomorrow } from "./choose-tomorrow";
import { artefacts, openAsReturningGuest } from "./open-app";
import { sandboxCart, sandboxOrder } from "./sandbox-order";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true });

async function turnTo(page: Page, time: string) {
  await button(page, /^\d+:\d\d (AM|PM)$/).click();
  await page.getByText(time, { exact: true }).click();
  await expect
    .poll(() => page.getByRole("slider", { name: "Time" }).getAttribute("aria-valuetext"))
    .toBe(time);
}

/** Adds a recommended dish from its open "Quick Add" sheet. */
async function addFromQuickAdd(page: Page) {
  await page.getByRole("dialog").getByText("Quick Add").waitFor();
  await button(page, /ADD TO CART/i)
    .last()
    .click();
  await button(page, "View Cart").waitFor();
}

test("a guest orders for tomorrow at 5:15 PM, changes a dish and removes one", async () => {
  const page = await openAsReturningGuest("PQ", `/menu/dishes/${dishId("minestrone")}`);
  await button(page, "Add Caesar Salad").click();
  const day = await chooseTomorrow(page);
  await turnTo(page, "5:15 PM");
  await page.screenshot({ path: `${artefacts}/order-settings.png` });
  await button(page, "Confirm").click();
  await addFromQuickAdd(page);
  await page.screenshot({ path: `${artefacts}/item-added.png` });
  expect(await sandboxCart(page)).toEqual({ lines: ["1 Caesar Salad"], total: 10.49 });

  await button(page, "Close").click();
  await button(page, "Add Chicken & Gnocchi Soup").click();
  await addFromQuickAdd(page);
  await button(page, "View Cart").click();
  await button(page, "Checkout $17.98 2 items").waitFor();
  const both = ["1 Caesar Salad", "1 Chicken & Gnocchi Soup"];
  expect(await sandboxCart(page)).toEqual({ lines: both, total: 17.98 });
  await page.screenshot({ path: `${artefacts}/cart.png` });

  await button(page, "Edit").first().click();
  await button(page, "increase quantity").last().click();
  await button(page, /SAVE CHANGES/i).click();
  await button(page, "Checkout $28.47 3 items").waitFor();
  const changed = ["1 Chicken & Gnocchi Soup", "2 Caesar Salad"];
  expect(await sandboxCart(page)).toEqual({ lines: changed, total: 28.47 });

  await button(page, "Remove").first().click();
  await page.screenshot({ path: `${artefacts}/cart-remove.png` });
  await button(page, "Remove").first().click();
  await button(page, "Checkout $20.98 2 items").waitFor();
  expect(await sandboxCart(page)).toEqual({ lines: ["2 Caesar Salad"], total: 20.98 });
  expect(await sandboxOrder(page)).toMatchObject({ type: 0, pickup: `${day} 05:15 PM` });
  await page.getByText("Tomorrow, 5:15 PM").first().waitFor();
});

test.each(["DZ", "QN", "A38", "NQ", "JX"])(
  "brand %s shows its order settings and cart",
  async (brand) => {
    const page = await openAsReturningGuest(brand, `/menu/dishes/${dishId("minestrone")}`);
    await button(page, /^Add (?!Special Instructions)/)
      .first()
      .click();
    await button(page, "Confirm").waitFor();
    await page.screenshot({ path: `${artefacts}/order-settings-${brand}.png` });
    await button(page, "Confirm").click();
    await addFromQuickAdd(page);
    await button(page, "View Cart").click();
    await button(page, /^Checkout/).waitFor();
    await page.screenshot({ path: `${artefacts}/cart-${brand}.png` });
  },
);
