import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts, enterAccount, openApp, openAsReturningGuest } from "./open-app";

async function picture(page: Page, name: string) {
  // Wait for the map's tiles.
  await page.waitForLoadState("networkidle");
  await page.screenshot({ path: `${artefacts}/restaurants-${name}.png` });
}

const openLocations = (page: Page) => page.getByRole("tab", { name: "Locations" }).click();

/** Waits for a restaurant's pin, which shows once the map has rendered. */
const waitForPin = (page: Page, restaurant: string) =>
  page.locator(".maplibregl-marker").getByRole("button", { name: restaurant }).waitFor();

const firstCard = (page: Page) =>
  expect.poll(() => page.getByRole("link").first().textContent(), { timeout: 30_000 });

async function search(page: Page, text: string) {
  await page.getByRole("searchbox").fill(text);
  await page.keyboard.press("Enter");
}

test("a guest finds the nearest restaurant, keeps it as a favourite, and orders at another", async () => {
  const page = await openAsReturningGuest();
  await openLocations(page);
  await firstCard(page).toBe("Orlando Millenia");
  await page.getByText("2 miles", { exact: true }).waitFor();
  await waitForPin(page, "Kissimmee West");

  const star = page.getByRole("switch", { name: "Favorite Orlando Millenia" });
  await star.click();
  await enterAccount(page);
  await expect.poll(() => star.getAttribute("aria-checked")).toBe("true");
  await page.getByRole("tab", { name: "Favorites" }).click();
  await firstCard(page).toBe("Atlanta Buckhead");
  await page.getByRole("link", { name: "Orlando Millenia" }).waitFor();
  await picture(page, "favorites");

  await page.getByRole("searchbox").fill("Atla");
  await page.getByText("Atlanta, GA 30326, United States").click();
  await firstCard(page).toBe("Atlanta Buckhead");
  await waitForPin(page, "Atlanta Buckhead");
  await picture(page, "place");
  await page.getByRole("button", { name: "VIEW MENU & ORDER" }).first().click();
  await page.getByText("Now Offering Delivery!").waitFor();
});

test("dragging the sheet changes neither the map nor the list in it", async () => {
  const page = await openAsReturningGuest();
  await openLocations(page);
  await waitForPin(page, "Kissimmee West");
  await page.waitForLoadState("networkidle");
  const handle = page.getByRole("button", { name: "Change the height" });
  const top = async () => (await handle.boundingBox())?.y ?? 0;
  const low = await top();
  const changes = await page.evaluateHandle(() => {
    const counted = { count: 0 };
    const observer = new MutationObserver((found) => {
      counted.count += found.length;
    });
    const card = document.querySelector("[role=link]")?.parentElement?.parentElement;
    for (const part of [card, document.querySelector(".maplibregl-map")])
      observer.observe(part as Element, { attributes: true, childList: true, subtree: true });
    return counted;
  });
  await page.mouse.move(195, low + 10);
  await page.mouse.down();
  await page.mouse.move(195, low - 200, { steps: 20 });
  await page.mouse.up();
  await expect.poll(top).toBeLessThan(low - 100);
  expect(await changes.evaluate(({ count }) => count)).toBe(0);
});

test("lowering the sheet shows all restaurants on the map, unless the guest has moved the map", async () => {
  const page = await openAsReturningGuest();
  await openLocations(page);
  await waitForPin(page, "Kissimmee West");
  const pin = (name: string) => page.locator(".maplibregl-marker").getByRole("button", { name });
  const place = async (part: Locator) => (await part.boundingBox())?.y ?? 0;
  const spread = async () =>
    Math.abs((await place(pin("Kissimmee West"))) - (await place(pin("Orlando Millenia"))));
  const handle = page.getByRole("button", { name: "Change the height" });
  await handle.click({ trial: true });
  const low = await place(handle);
  async function raiseAndLower() {
    await handle.click();
    await expect.poll(() => place(handle)).toBeLessThan(low - 100);
    await handle.click();
    await expect.poll(() => place(handle)).toBeCloseTo(low, 0);
  }

  await pin("Orlando Millenia").press("Enter");
  await expect.poll(spread).toBeGreaterThan(844);
  await raiseAndLower();
  await expect.poll(spread).toBeLessThan(300);

  await pin("Orlando Millenia").press("Enter");
  await expect.poll(spread).toBeGreaterThan(844);
  await page.mouse.move(60, 300);
  await page.mouse.down();
  await page.mouse.move(120, 320, { steps: 5 });
  await page.mouse.up();
  await raiseAndLower();
  await page.getByText("Search this area").click({ trial: true });
  expect(await spread()).toBeGreaterThan(844);
});

test("without the phone's position, a guest finds a restaurant by its zip code", async () => {
  const page = await openApp("/?brand=PQ", (opened) =>
    opened.addInitScript(() => {
      localStorage.setItem("PQ:local:APP_FIRST_USE", "N");
      const state = { location: "denied", notifications: "granted" };
      localStorage.setItem("PQ:phone:state", JSON.stringify(state));
    }),
  );
  await openLocations(page);
  await page.getByRole("button", { name: "not now" }).click();
  await page.getByText("Search for a location to view menu").waitFor();
  await search(page, "Honolulu");
  await page.getByText("There are no restaurants near Honolulu").waitFor();
  await picture(page, "none");
  await search(page, "33607");
  await firstCard(page).toBe("Tampa Westshore");
});

test("a guest finds a restaurant by its state", async () => {
  const page = await openAsReturningGuest("A38");
  await openLocations(page);
  await page.getByRole("button", { name: /^Select State/ }).click();
  await page.getByRole("radio", { name: "Georgia" }).click();
  await firstCard(page).toBe("Atlanta Buckhead");
  await expect.poll(() => page.getByRole("link").count()).toBe(1);
  await page.getByRole("radio").first().waitFor({ state: "detached" });
  await picture(page, "by-state");
});

test.each(["PQ", "DZ", "A38", "NQ", "JX", "QN"])(
  "brand %s shows its restaurants",
  async (brand) => {
    const page = await openAsReturningGuest(brand);
    if (brand === "QN") {
      await page.getByRole("tab", { name: "More" }).click();
      await page.getByRole("button", { name: "Locations", exact: true }).click();
    } else await openLocations(page);
    await page.getByRole("link", { name: "Orlando Millenia" }).waitFor();
    if (brand !== "A38") await waitForPin(page, "Orlando Millenia");
    await picture(page, brand);
  },
);
