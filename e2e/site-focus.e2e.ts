import { test } from "vitest";
import { declineDelivery } from "./open-app";
import { callFromSite, openSite } from "./open-site";

test("the focus returns to a dish's ADD button when the dialogs that it opened are closed", async () => {
  const page = await openSite("/menu", 1280, "DZ");
  const add = page.getByRole("button", { name: "ADD Crispy Calamari" });
  await add.waitFor();
  await callFromSite(page, "PUT", "/api/order/location", { restaurantNum: "2001", orderType: 0 });
  await page.reload();
  await declineDelivery(page);
  await add.press("Enter");
  await page.getByRole("button", { name: "Confirm and add to cart" }).press("Enter");
  const dish = page.getByRole("dialog", { name: "Crispy Calamari" });
  await dish.getByRole("button", { name: /add to cart/i }).press("Enter");
  await page.getByRole("dialog").getByText("Item(s) added to cart").waitFor();
  await page.keyboard.press("Escape");
  await page.locator(":focus").and(add).waitFor();
});

test("choosing a category by keyboard moves the focus to it, and Enter opens a found dish", async () => {
  const page = await openSite("/menu", 1280);
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const link = (name: string) => page.getByRole("link", { name, exact: true });
  await button("Pasta").press("Enter");
  await page.locator(":focus").and(link("Pasta")).waitFor();

  const search = page.getByRole("dialog", { name: "Menu search" });
  await button("Search").press("Enter");
  await search.getByRole("button", { name: "Desserts" }).press("Enter");
  await page.locator(":focus").and(link("Desserts")).waitFor();

  await button("Search").press("Enter");
  await search.getByRole("searchbox").fill("calamari");
  await search.getByRole("link", { name: "Crispy Calamari", exact: true }).press("Enter");
  await page.waitForURL(/\/menu\/starters\/prod\d+$/);
});

test("in a narrow window, Tab goes from the search for restaurants to those that it has found", async () => {
  const page = await openSite("/menu", 390);
  const button = (name: string | RegExp) => page.getByRole("dialog").getByRole("button", { name });
  await page.getByRole("button", { name: "SELECT LOCATION" }).press("Enter");
  const field = page.getByRole("dialog").getByRole("searchbox");
  await field.fill("Orlando");
  await field.press("Enter");
  const order = button("ORDER TO GO").first();
  await order.waitFor();
  await field.focus();
  await button(/^Orlando, FL/).press("Tab");
  await page.locator(":focus").and(order).waitFor();
});
