import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { dishId } from "../sandbox/world/menu/catalogue";
import { restaurantsOf } from "../sandbox/world/restaurants";
import { checkOut } from "./check-out-on-site";
import { enterCard } from "./enter-details";
import { artefacts, declineDelivery, press } from "./open-app";
import { callFromSite, openSite, widths } from "./open-site";

/** Adds two cakes to the guest's cart. */
async function addCakes(page: Page, orderType = 0) {
  const id = dishId("chocolate-cake");
  const place = { restaurantNum: "1001", orderType };
  const cakes = { ...place, productId: id, skuId: `${id}/regular`, quantity: 2 };
  expect(await callFromSite(page, "PUT", "/api/order/location", place)).toBe(200);
  expect(await callFromSite(page, "POST", "/api/order/cart", cakes)).toBe(200);
}

test.each(widths)("at %i, guests open the cart from the header, and check out", async (width) => {
  const page = await openSite("/menu", width);
  await page.getByRole("button", { name: "cart" }).click();
  await page.getByText("What type of order would you like to start?").waitFor();

  await addCakes(page);
  await page.goto("/menu?opnSldr=true");
  const cart = page.getByRole("dialog", { name: "Cart" });
  await cart.getByText("Chocolate Layer Cake").waitFor();
  await page.screenshot({ path: `${artefacts}/site-cart-${width}.png` });
  await cart.getByRole("link", { name: "Want to add breadsticks?" }).click();
  await page.getByRole("heading", { name: "Garlic Breadsticks" }).waitFor();
  await page.goto("/menu?opnSldr=true");
  await cart.getByRole("link", { name: "Add More Items" }).click();

  await declineDelivery(page);
  await page.getByRole("button", { name: "cart, 2" }).click();
  await cart.getByRole("button", { name: /^Checkout/ }).click();
  // In a short window, as after zooming in, the button is reached by scrolling.
  await page.setViewportSize({ width, height: 400 });
  await page.getByText("No thanks, go to checkout").click();
  await page.waitForURL("**/commerce/checkout");
});

test("emptying the cart in one tab closes the checkout in another", async () => {
  const checkout = await openSite("/menu", 390);
  await checkout.getByRole("button", { name: "ADD Minestrone" }).waitFor();
  await addCakes(checkout);
  await checkout.goto("/menu?opnSldr=true");
  await checkout.getByRole("button", { name: /^Checkout/ }).click();
  await checkout.getByText("No thanks, go to checkout").click();
  await checkout.getByText("2 items in Bag").waitFor();

  const cart = await checkout.context().newPage();
  await cart.goto("/menu?opnSldr=true");
  const remove = cart.getByRole("button", { name: "Remove" });
  await remove.click();
  await cart.getByText("Remove item?").waitFor();
  await remove.click();
  await cart.getByText("Your cart is empty.").waitFor();
  await checkout.waitForURL("**/menu");
});

test("the checkout shows changes made in another tab, and keeps the typed card until the order moves", async () => {
  const checkout = await openSite("/menu", 1280);
  await checkout.getByRole("button", { name: "ADD Minestrone", exact: true }).waitFor();
  await addCakes(checkout);
  await checkOut(checkout);
  await checkout.getByText("Orlando Millenia").waitFor();
  await checkout.getByRole("button", { name: "increase Number of Guests" }).click();
  await checkout.getByRole("radio", { name: "No" }).last().click();
  await checkout.getByRole("radio", { name: "In the restaurant" }).click();
  await press(checkout, "Proceed to payment");
  await checkout.getByRole("radio", { name: "Credit/Debit Card" }).click();
  await enterCard(checkout);
  const number = checkout.getByLabel("Card Number");
  const typed = await number.inputValue();

  const search = await checkout.context().newPage();
  await search.goto("/menu?opnSldr=true");
  const cart = search.getByRole("dialog", { name: "Cart" });
  await cart.getByText("Chocolate Layer Cake").waitFor();
  await cart.getByRole("button", { name: "Duplicate" }).first().click();
  await checkout.getByText(/^[56] items in Bag/).waitFor();
  expect(await number.inputValue()).toBe(typed);

  await search.goto("/locations/location-search");
  await search.getByRole("searchbox").fill("Kissimmee");
  await search.getByText(/^Florida/).click();
  await search
    .getByRole("button", { name: /^view menu/i })
    .first()
    .click();
  await search.waitForURL("**/menu");
  // Headless browsers send no "focus" event when the guest returns to a tab.
  await checkout.evaluate(() => dispatchEvent(new Event("focus")));
  // The payment step doesn't show the restaurant, so the details open.
  await checkout.getByText("Kissimmee West").waitFor();
});

test("gift cards in the cart must be bought or cleared before a dish can be added", async () => {
  const page = await openSite("/menu", 390);
  const add = page.getByRole("button", { name: "ADD Minestrone", exact: true });
  await add.waitFor();
  await addCakes(page, ORDER_TYPES.GIFT_CARD);
  await page.goto("/menu");
  await declineDelivery(page);
  await add.click();
  await page.getByRole("link", { name: "Return to gift cards" }).click();
  await page.waitForURL("**/purchase/gift-cards/gift-card-review");

  await page.goto("/menu/soups-salads");
  await add.click();
  await page.getByText("Clear gift cards").click();
  await page.waitForURL("**/menu");
  await page.getByRole("button", { name: "cart", exact: true }).waitFor();
  await add.click();
  await page.getByText("Confirm and add to cart").waitFor();
});

test.each([
  [390, "PQ"],
  [1280, "DZ"],
] as const)(
  "at %i, guests of %s place a dine-in pre-order at a quiet restaurant",
  async (width, brand) => {
    // Not the nearest restaurant: other tests' orders could fill its times.
    const quiet = restaurantsOf(brand).find((restaurant) => restaurant.is("quiet"));
    const page = await openSite(`/menu/?orderType=dinein&restID=${quiet?.id}`, width, brand);
    await page.getByRole("button", { name: "Dine-In Pre-Order" }).waitFor();
    await page.getByRole("button", { name: "ADD Minestrone" }).click();
    const dish = page.getByRole("dialog", { name: "Minestrone" });
    await dish.getByRole("button", { name: /add to/i }).click();
    await page.getByRole("button", { name: "cart, 1" }).click();
    await page.getByRole("button", { name: /^Review Order/i }).click();
    await page.waitForURL("**/order-ahead/checkout");

    await page.getByLabel("First Name*").fill("Kim");
    await page.getByLabel("Last Name*").fill("Reyes");
    await page.getByLabel("Mobile Number*").fill("4075550142");
    await page.getByLabel("Email*").fill("kim@example.com");
    await page.getByRole("button", { name: "SUBMIT ORDER" }).click();
    await page.getByText("Your order is in").waitFor();
    await page.screenshot({ path: `${artefacts}/site-order-ahead-${width}.png` });
  },
);
