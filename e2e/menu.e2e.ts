/*
 * Fills the cart from the search, from past orders and from a dish pressed before a restaurant is
 * chosen, and compares the result with the cart that the sandbox holds. Two more tests look at the
 * menu itself: one takes pictures for six brands, the other checks that the scroll position and
 * the selected category follow each other. Signing in comes first where a test uses Reorder, and
 * `openMenu` must get the delivery dialog out of the way before other clicks.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts, declineDelivery, openAsReturningGuest, signIn } from "./open-app";
import { sandboxCart } from "./sandbox-order";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });

/** Opens the menu, and declines the delivery that it offers. */
async function openMenu(page: Page) {
  await page.getByRole("tab", { name: "Menu", exact: true }).click();
  await declineDelivery(page);
}

// The steps add up in one cart, so the expected lines at the end depend on their order.
test("a guest adds a dish from the search, a dish from Reorder, and a whole past order", async () => {
  const page = await openAsReturningGuest("NQ");
  await signIn(page);
  await openMenu(page);

  await button(page, "Search").click();
  await page.getByRole("searchbox").fill("ribeye");
  await button(page, "Ribeye").first().click();
  await page.getByRole("radio", { name: /12 oz/ }).click();
  // Pressed without a temperature on purpose: the dish must be refused with a message, and the
  // sheet must stay open for the choice.
  await button(page, /ADD TO CART/i).click();
  await page.getByText("Oops! You forgot to add temperature").first().waitFor();
  await page.getByRole("radio", { name: "Medium Rare", exact: true }).click();
  // Raises the quantity from one to two, hence "2 Ribeye" below.
  await button(page, "increase quantity").click();
  await button(page, /ADD TO CART/i).click();
  await button(page, "CONFIRM").click();
  await page.getByText("Item(s) added to cart").waitFor();

  await page.getByRole("tab", { name: "reorder" }).click();
  // The dish is listed twice: in the last order, and among the frequent items.
  await button(page, "Add Grilled Salmon").last().click();
  const quickAdd = page.getByRole("dialog", { name: "Quick Add" });
  await quickAdd.getByRole("button", { name: /ADD TO CART/i }).click();
  // The next button lies behind this dialog, so the test waits until it has gone.
  await quickAdd.waitFor({ state: "detached" });

  await button(page, /^Add all dishes/)
    .first()
    .click();
  // The salmon appears twice in the result, because the one added by itself and the one from the
  // past order stay separate lines.
  const added = ["2 Ribeye", "1 Grilled Salmon"];
  const lastMeal = ["1 Grilled Salmon", "1 Cheesecake", "1 Iced Tea"];
  // Nothing on the screen is awaited after adding the whole order, so the sandbox is asked again
  // until the lines match.
  await expect
    .poll(async () => (await sandboxCart(page, "NQ")).lines)
    .toEqual([...added, ...lastMeal]);
});

test("a dish pressed before choosing a restaurant is added afterwards, also to a delivery", async () => {
  // This script is added before the one that stores the returning guest's defaults. That one fills
  // in only missing keys, so the denied location stays.
  const page = await openAsReturningGuest("PQ", "/", (page) =>
    page.addInitScript(() => {
      const state = { location: "denied", notifications: "granted" };
      localStorage.setItem("PQ:phone:state", JSON.stringify(state));
    }),
  );
  await page.getByRole("tab", { name: "Menu", exact: true }).click();
  await button(page, "ADD Minestrone").click();
  await button(page, "not now").click();
  await page.getByRole("searchbox").fill("Orlando");
  await page.keyboard.press("Enter");
  await button(page, "Delivery").first().click();
  await page.getByLabel("Enter address*").fill("12 Main Street, Orlando");
  await button(page, "12 Main Street, Orlando").click();
  await button(page, "Continue").click();
  await page.getByText("Great news!").waitFor();
  // An earlier "Continue" may still be on the page, so the last one is taken.
  await button(page, "Continue").last().click();
  await button(page, /Add to cart/i).click();
  await expect.poll(async () => (await sandboxCart(page)).lines).toEqual(["1 Minestrone"]);
});

test.each(["PQ", "DZ", "QN", "A38", "NQ", "JX"])("brand %s shows its menu", async (brand) => {
  const page = await openAsReturningGuest(brand);
  const show = async (name: string) => {
    await page.waitForLoadState("networkidle");
    await page.screenshot({ path: `${artefacts}/menu-${name}-${brand}.png` });
  };
  await signIn(page);
  await openMenu(page);
  await show("dishes");
  await button(page, "Search").click();
  await page.getByRole("searchbox").fill("chicken");
  // The suggestions have to go before the picture, which should show the results.
  await page.getByText("Suggested Searches").waitFor({ state: "detached" });
  await show("search");
  await button(page, "go back").click();

  await page.getByRole("tab", { name: "Guest picks" }).click();
  await button(page, "Got it").click();
  await show("picks");
  await page.getByRole("tab", { name: "reorder" }).click();
  // The capital after "Add" tells single dishes, such as "Add Grilled Salmon", from "Add all
  // dishes".
  await button(page, /^Add [A-Z]/)
    .last()
    .waitFor();
  await show("reorder");
});

test("scrolling the menu selects the category, and pressing a category scrolls to it", async () => {
  const page = await openAsReturningGuest();
  await openMenu(page);
  const category = (name: string) => page.getByRole("button", { name, exact: true });
  // Returns a function, so that `poll` reads the attribute anew at each try.
  const isChosen = (name: string) => () => category(name).getAttribute("aria-pressed");
  await expect.poll(isChosen("Soups & Salads")).toBe("true");

  await category("Starters").click();
  const heading = page.getByRole("heading", { name: "Starters" });
  // The heading must come to rest between 140 and 220 pixels from the top of the window. A heading
  // without a box counts as 0, so the polling goes on.
  await expect.poll(async () => (await heading.boundingBox())?.y ?? 0).toBeGreaterThan(140);
  expect((await heading.boundingBox())?.y).toBeLessThan(220);
  await expect.poll(isChosen("Starters")).toBe("true");

  // The wheel scrolls what lies under the pointer, so the pointer moves over the dishes first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 2_600);
  await expect.poll(isChosen("Pasta")).toBe("true");
});
