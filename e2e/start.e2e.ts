import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { returnAfterTimeout } from "./background";
import {
  artefacts,
  openApp,
  openAsReturningGuest,
  openTabs,
  press,
  returningGuest,
} from "./open-app";

const homeTab = (page: Page) => page.getByRole("tab", { name: "Home", selected: true });

test.each(["PQ", "DZ", "QN", "A38"])(
  "brand %s shows its introduction to a new guest",
  async (brand) => {
    const page = await openApp(`/?brand=${brand}`);
    await press(page, "Allow");
    await press(page, "Allow");
    await page.getByRole("button", { name: "GET STARTED" }).waitFor();
    await page.screenshot({ path: `${artefacts}/introduction-${brand}.png` });
  },
);

/** The calls that the app needs to start. */
const services = ["i18n/resources", "appinit", "initDetails"];

/** Opens the app while one call fails. `heal` lets it through again. */
async function openWithout(service: string, handler: Parameters<Page["route"]>[1]) {
  const address = new RegExp(`/config/${service}`);
  const page = await openApp("/", async (page) => {
    await page.addInitScript((stored) => Object.assign(localStorage, stored), returningGuest);
    await page.route(address, handler);
  });
  return { page, heal: () => page.unroute(address) };
}

test.each(services)("the app starts by GO BACK TO HOME after %s has failed", async (service) => {
  const { page, heal } = await openWithout(service, (route) => route.fulfill({ status: 500 }));
  const goBack = page.getByRole("button", { name: "GO BACK TO HOME" });
  await goBack.waitFor();
  await page.screenshot({ path: `${artefacts}/failed-start.png` });
  await heal();
  await goBack.click();
  await homeTab(page).waitFor();
});

test.each(services)("the app starts by RETRY after %s couldn't be reached", async (service) => {
  const { page, heal } = await openWithout(service, (route) => route.abort());
  const retry = page.getByRole("button", { name: "RETRY" });
  await retry.waitFor();
  await page.screenshot({ path: `${artefacts}/unreachable-services.png` });
  await heal();
  await retry.click();
  await homeTab(page).waitFor();
});

test("losing the connection shows a notice, and its return the same screen as before", async () => {
  const page = await openTabs();
  await page.getByRole("tab", { name: "More" }).click();
  const settings = page.getByRole("button", { name: "Settings", exact: true });
  await settings.waitFor();
  const notice = page.getByText("No internet connection");
  await page.context().setOffline(true);
  await notice.waitFor();
  await settings.waitFor({ state: "hidden" });
  await page.screenshot({ path: `${artefacts}/no-connection.png` });
  await page.context().setOffline(false);
  await notice.waitFor({ state: "detached" });
  await settings.waitFor();
});

test("after 20 minutes in the background, the app restarts without the open sheet", async () => {
  const page = await openAsReturningGuest("PQ", `/menu/dishes/${dishId("minestrone")}`);
  await page.getByRole("button", { name: /ADD TO CART/i }).click();
  await page.getByText("Ordering from").waitFor();
  await returnAfterTimeout(page);
  await homeTab(page).waitFor();
  expect(await page.getByText("Ordering from").count()).toBe(0);
});

test("an offline start continues once the phone is online", async () => {
  const page = await openTabs();
  await page.addInitScript(() => {
    Object.defineProperty(navigator, "onLine", { configurable: true, value: false });
  });
  await page.reload();
  await page.getByText("No internet connection").waitFor();
  await page.evaluate(() => {
    Object.defineProperty(navigator, "onLine", { value: true });
    dispatchEvent(new Event("online"));
  });
  await homeTab(page).waitFor();
});

/** Opens the app, and holds back the call that sets the nearest restaurant until `move` is called. */
async function openBeforeMove(brand: string) {
  let move = () => {};
  const moved = new Promise<void>((resolve) => {
    move = resolve;
  });
  const page = await openAsReturningGuest(brand, "/", (page) =>
    page.route(/order\/location/, (route) => moved.then(() => route.continue())),
  );
  return { page, move };
}

test("the tabs work while the nearest restaurant is still being set", async () => {
  const { page, move } = await openBeforeMove("PQ");
  await page.getByRole("tab", { name: "Menu" }).click();
  await page.getByRole("tab", { name: "Menu", selected: true }).waitFor();
  expect(await page.getByText("SELECT LOCATION").isVisible()).toBe(false);
  move();
  await page.getByText("Minestrone").first().waitFor();
});

test("choosing another restaurant while the nearest is being set shows a spinner, then that one", async () => {
  const { page, move } = await openBeforeMove("PQ");
  await page.getByRole("tab", { name: "Locations" }).click();
  await page.getByRole("button", { name: "VIEW MENU & ORDER" }).nth(1).click();
  await page.getByTestId("busy").waitFor();
  move();
  await page.getByRole("dialog", { name: "Now Offering Delivery!" }).waitFor();
  await page.getByRole("button", { name: "Close" }).click();
  await page.getByRole("button", { name: /Kissimmee West/ }).waitFor();
});

test("the waitlist and the reservations wait until the nearest restaurant is set", async () => {
  const { page, move } = await openBeforeMove("PQ");
  await page.getByRole("button", { name: "Join waitlist" }).click();
  await page.getByRole("heading", { name: "Join Waitlist" }).waitFor();
  move();
  await page.getByText("Orlando Millenia").last().waitFor();

  const other = await openBeforeMove("A38");
  const lists: string[] = [];
  other.page.on("request", (request) => {
    if (request.url().includes("restaurants/reservation")) lists.push(request.url());
  });
  await other.page.getByRole("button", { name: "RESERVE NOW" }).click();
  await other.page.getByRole("heading", { name: "Reservation Details" }).waitFor();
  other.move();
  await other.page.getByRole("radio", { name: "6:30 PM" }).waitFor();
  expect(lists).toHaveLength(1);
});

test("a screen's code loads when the guest opens the screen, not before", async () => {
  const page = await openTabs();
  const hasLoaded = (screen: string) =>
    page.evaluate(
      (name) => performance.getEntriesByType("resource").some((entry) => entry.name.includes(name)),
      screen,
    );
  expect(await hasLoaded("more-menu")).toBe(false);
  await page.getByRole("tab", { name: "More" }).click();
  await page.getByRole("button", { name: "Settings", exact: true }).waitFor();
  expect(await hasLoaded("more-menu")).toBe(true);
});
