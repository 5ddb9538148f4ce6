import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { artefacts, declineDelivery } from "./open-app";
import { callFromSite, openSite, widths } from "./open-site";

test.each(widths)("at %i, guests add a dish from the menu to the cart", async (width) => {
  const page = await openSite("/menu", width, "DZ");
  const picture = (name: string) =>
    page.screenshot({ path: `${artefacts}/site-menu-${name}-${width}.png` });
  await page.getByRole("link", { name: "Crispy Calamari" }).waitFor();
  await callFromSite(page, "PUT", "/api/order/location", { restaurantNum: "2001", orderType: 0 });
  await page.reload();
  await declineDelivery(page);

  // Pressing a category scrolls to it, and changes the address.
  await page.getByRole("button", { name: "Burgers & Sandwiches", exact: true }).click();
  await page.waitForURL("**/menu/burgers-sandwiches");
  await page.getByRole("button", { name: "ADD Cheeseburger" }).waitFor();
  await picture("category");
  await page.reload();
  await page.waitForFunction(() => scrollY > 300);

  await page.getByText("You might like").first().click();
  await page.getByText("What guests order most with this.").waitFor();
  await page.keyboard.press("Escape");
  await page.getByRole("link", { name: "Cheeseburger", exact: true }).click();
  await page.getByRole("heading", { name: "Cheeseburger" }).waitFor();
  await picture("dish");
  await page.goBack();

  await page.getByRole("link", { name: "Crispy Calamari" }).click();
  await page.getByRole("button", { name: /add to cart/i }).click();
  const details = page.getByRole("dialog", { name: "Confirm Pickup Details" });
  await details.getByText("Orlando Millenia").waitFor();
  await picture("confirm");
  await details.getByRole("button", { name: "Confirm and add to cart" }).click();
  await page.getByRole("button", { name: "cart, 1" }).click();
  await page.getByRole("dialog", { name: "Cart" }).getByText("Crispy Calamari").waitFor();
  await picture("cart");
});

test("on a phone, the browser's back button closes an open dialog first, then leaves the menu", async () => {
  const page = await openSite("/home", 390, "DZ");
  await page.goto("/menu");
  const question = page.getByText("What type of order would you like to start?");
  const openCart = async () => {
    await page.getByRole("button", { name: "cart" }).click();
    await question.waitFor();
  };
  await openCart();
  await page.goBack();
  await question.waitFor({ state: "detached" });
  await openCart();
  await page.keyboard.press("Escape");
  await question.waitFor({ state: "detached" });
  // Closing the cart keeps a changed address.
  await page.evaluate(() => history.replaceState(history.state, "", "?since=then"));
  await openCart();
  await page.goBack();
  await question.waitFor({ state: "detached" });
  expect(page.url()).toContain("?since=then");
  await page.goBack();
  await page.waitForURL("**/home");
});

test("in a wide window, the browser's back button leaves a dish with its open panels", async () => {
  const page = await openSite("/menu", 1280, "DZ");
  const openDish = async () => {
    await page.getByRole("link", { name: "Crispy Calamari" }).click();
    await page.getByRole("heading", { name: "Crispy Calamari" }).waitFor();
  };
  await openDish();
  await page.getByRole("button", { name: "cart", exact: true }).click();
  const cart = page.getByText("What type of order would you like to start?");
  await cart.waitFor();
  await page.goBack();
  await cart.waitFor({ state: "detached" });
  await openDish();
  expect(await cart.count()).toBe(0);
});

test("a link to a dish asks for a restaurant if menus differ by restaurant, then shows the dish", async () => {
  const path = `/menu/seafood/${dishId("mahi-mahi")}`;
  const page = await openSite(path, 390, "IW");
  await page.getByRole("button", { name: "Select location", exact: true }).last().click();
  await page.getByRole("searchbox").fill("Orlando");
  await page.getByText("Orlando, FL").first().click();
  await page
    .getByRole("button", { name: /order to go/i })
    .first()
    .click();
  await page.getByRole("heading", { name: "Mahi-Mahi" }).waitFor();
  expect(new URL(page.url()).pathname).toBe(path);
});
