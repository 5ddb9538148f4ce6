/*
 * Tests the page of a single dish: its look in six brands, how it fills in while details load, a
 * link that needs a restaurant first, and adding to the cart under awkward conditions. Several
 * tests change the browser's surroundings, by holding or editing responses or by replacing a
 * browser function. Where the app must see such a change from its start, it is made in the
 * callback given to `openAsReturningGuest`.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { artefacts, openAsReturningGuest } from "./open-app";

const addButton = (page: Page) => page.getByRole("button", { name: /ADD TO CART/i });

async function openDish(dish: string, brand = "PQ") {
  const page = await openAsReturningGuest(brand, `/menu/dishes/${dishId(dish)}`);
  await addButton(page).waitFor();
  return page;
}

test.each(["PQ", "DZ", "QN", "A38", "NQ", "JX"])("brand %s shows a dish", async (brand) => {
  const page = await openDish("caesar-salad", brand);
  await page.getByText("Goes well with").waitFor();
  await page.waitForLoadState("networkidle");
  await page.screenshot({ path: `${artefacts}/dish-${brand}.png` });
});

test("a pressed dish shows the menu's data at once, and doesn't move when its details load", async () => {
  const page = await openDish("minestrone");
  const details = /\/api\/menu\/prod/;
  for (const dish of ["Caesar Salad", "Chicken & Gnocchi Soup", "Grilled Chicken Salad"]) {
    // The promise runs its callback at once, so `letThrough` is the real opener before the route
    // is set. Until it is called, requests for details wait at the gate, which gives time to look
    // at the unfinished page.
    let letThrough = () => {};
    const gate = new Promise<void>((open) => {
      letThrough = open;
    });
    await page.route(details, (route) => gate.then(() => route.continue()));
    const card = page.getByText(dish, { exact: true }).last();
    // Clicks from inside the page, which skips Playwright's scrolling and its checks that the card
    // is visible and uncovered.
    await card.evaluate((element: HTMLElement) => element.click());
    // The loading overlay hides the page from screen readers, but the guest sees it.
    const heading = { name: dish, exact: true, includeHidden: true };
    await page.getByRole("heading", heading).last().waitFor();
    const endOfHead = page.getByText("View Nutritional Info").last();
    // Measure while the details are still held. The later comparison covers position and size, so
    // a shift of a single pixel fails.
    const before = await endOfHead.boundingBox();
    await page.screenshot({ path: `${artefacts}/dish-on-its-way.png` });
    letThrough();
    await addButton(page).waitFor();
    expect(await endOfHead.boundingBox()).toEqual(before);
    // Remove this dish's handler, so that handlers don't pile up from one turn to the next.
    await page.unroute(details);
  }
});

test("a link to a dish asks for a restaurant first if the brand has no default menu", async () => {
  const page = await openAsReturningGuest("PQ", `/menu/dishes/${dishId("minestrone")}`, (page) =>
    Promise.all([
      page.addInitScript(() => {
        // An init script runs before the page's own scripts, so the app finds this state when it
        // starts.
        const state = { location: "denied", notifications: "granted" };
        localStorage.setItem("PQ:phone:state", JSON.stringify(state));
      }),
      page.route(/config\/appinit/, async (route) => {
        // Fetches the real configuration and changes one setting, so the rest of the app works as
        // usual. The setting is the text "false", not a boolean.
        const json = await (await route.fetch()).json();
        json.appConfigData.configs.enableDefaultMenu = "false";
        await route.fulfill({ json });
      }),
    ]),
  );
  await page.getByRole("button", { name: "not now" }).click();
  await page.getByRole("searchbox").fill("33607");
  await page.keyboard.press("Enter");
  await page.getByRole("button", { name: "select restaurant, Tampa Westshore" }).click();
  await addButton(page).waitFor();
  await page.getByRole("button", { name: /back/i }).click();
  await page.getByText("Roasted Tomato Soup").first().waitFor();
});

test("adding a dish opens the order settings although the browser never reports the page idle", async () => {
  const address = `/menu/dishes/${dishId("minestrone")}`;
  const page = await openAsReturningGuest("PQ", address, (page) =>
    page.addInitScript(() => {
      // Keep the browser's function before replacing it. Work with a timeout is still passed on;
      // work without one gets the handle 1 and never runs, as on a page that is never idle.
      const request = requestIdleCallback;
      globalThis.requestIdleCallback = (work, options) =>
        options?.timeout ? request(work, options) : 1;
    }),
  );
  await addButton(page).click();
  await page.getByRole("dialog", { name: "Order settings" }).waitFor();
});

test("double clicks on the buttons add a dish only once", async () => {
  const page = await openDish("shrimp-cocktail");
  // Collects the quantity of each request to the cart. The final `[2]` therefore shows two things:
  // one request was sent, and it carried the increased quantity.
  const added: number[] = [];
  page.on("request", (request) => {
    const isCart = request.method() === "POST" && /\/api\/order\/cart\b/.test(request.url());
    if (isCart) added.push(request.postDataJSON().quantity);
  });
  await page.getByRole("button", { name: "increase quantity" }).click();
  await addButton(page).dblclick();
  await page.getByRole("button", { name: "CONFIRM" }).dblclick();
  // Wait for the confirmation before counting, or the list could still be empty.
  await page.getByText("Item(s) added to cart").waitFor();
  expect(added).toEqual([2]);
});
