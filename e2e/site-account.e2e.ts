import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts, fillSignIn } from "./open-app";
import { holdCode, openSite, widths } from "./open-site";

const cases = widths.flatMap((width) => ["PQ", "DZ", "QN"].map((brand) => [width, brand] as const));
const account = "/customer-service/account-profile";

const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name }).first().click();

async function openAccount(path: string, width: number, brand?: string) {
  const page = await openSite(path, width, brand);
  await press(page, "LOG IN");
  await fillSignIn(page);
  return page;
}

test.each(cases)(
  "at %i, the account of %s shows orders, cards and the profile",
  async (width, brand) => {
    const page = await openAccount("/customer-service/order-history", width, brand);
    const closeDialog = async () => {
      await page.keyboard.press("Escape");
      await page.getByRole("dialog").waitFor({ state: "hidden" });
    };
    const picture = (name: string) =>
      page.screenshot({ path: `${artefacts}/site-account-${name}-${brand}-${width}.png` });
    await press(page, /^Order# \d+/);
    await page.getByRole("dialog").getByText("Your Order", { exact: true }).waitFor();
    await picture("order");
    await closeDialog();
    await picture("orders");

    await page.goto("/customer-service/express-checkout-settings");
    await page.getByText("xxxx xxxx xxxx 1111").click();
    expect(await page.getByLabel("Name on Card*").inputValue()).toBe("Ana Ortega");
    await picture("card");
    await closeDialog();
    await page.getByRole("contentinfo").waitFor();
    await picture("cards");

    await page.goto(account);
    await page.getByText("Log Out").waitFor();
    await picture("profile");
  },
);

test.each(widths)("at %i, Reorder expands the chosen past order", async (width) => {
  const page = await openAccount("/customer-service/order-history", width);
  await page
    .getByRole("button", { name: /^Order# \d+/ })
    .last()
    .click();
  await page.getByRole("dialog").getByRole("button", { name: "Reorder" }).click();
  // The latest order is expanded anyway, so wait for a second one.
  await page
    .getByRole("button", { name: /^Hide the dishes of/ })
    .nth(1)
    .waitFor();

  // The page shows a spinner until the menu has loaded.
  const release = await holdCode(page, "**/api/menu?*");
  await page.addInitScript(() => {
    sessionStorage.clear();
    const cached = Object.keys(localStorage).filter((key) => /^local:-?\d/.test(key));
    for (const key of cached) localStorage.removeItem(key);
  });
  await page.reload();
  await page.getByText("Welcome, Ana!").waitFor();
  await page.getByRole("main").getByRole("progressbar").waitFor();
  release();
  await page.getByText("Frequently Ordered Items").waitFor();
});

test.each(widths)("at %i, guests change their name and their restaurant", async (width) => {
  const page = await openAccount(`${account}?isEditing=true`, width);
  await press(page, /^First Name, /);
  await page.getByLabel("New First Name").fill("Leo");
  await press(page, "SAVE");
  await press(page, "Confirm");
  await press(page, "GOT IT");
  await page.getByRole("button", { name: "First Name, Leo" }).waitFor();

  await page.goto("/customer-service/preferred-location");
  for (const [step, city] of [
    ["Select", "Atlanta"],
    ["Change", "Orlando"],
  ]) {
    await press(page, `${step} Preferred Location`);
    await press(page, `SELECT ${city}`);
    const place = page.getByRole("main").getByRole("link", { name: city }).last();
    await place.waitFor();
    expect(await place.getAttribute("href")).toMatch(/^\/locations\/.*\/\d+$/);
  }
});
