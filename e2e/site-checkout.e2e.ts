import type { Page, Route } from "playwright-core";
import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { answer, artefacts } from "./open-app";
import { callFromSite, openSite, widths } from "./open-site";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true });

const picture = (page: Page, name: string, width: number) =>
  page.screenshot({ path: `${artefacts}/site-${name}-${width}.png` });

/** Puts two cakes into the cart, and goes on from there. */
async function checkOut(page: Page) {
  const id = dishId("chocolate-cake");
  const place = { restaurantNum: "1001", orderType: 0 };
  await page.getByRole("link", { name: "Chocolate Layer Cake" }).waitFor();
  await callFromSite(page, "PUT", "/api/order/location", place);
  const cakes = { productId: id, skuId: `${id}/regular`, quantity: 2, restaurantNum: "1001" };
  expect(await callFromSite(page, "POST", "/api/order/cart", cakes)).toBe(200);
  await page.goto("/menu?opnSldr=true");
  await button(page, /^Checkout/).click();
  await page.getByText("No thanks, go to checkout").click();
  await page.waitForURL(/commerce\/checkout/);
}

async function enterContact(page: Page) {
  await page.getByLabel("First Name").fill("Kim");
  await page.getByLabel("Last Name").fill("Reyes");
  await page.getByLabel("Email").fill("kim@example.com");
}

async function enterCard(page: Page) {
  await page.getByLabel("Name on Card").fill("Kim Reyes");
  await page.getByLabel("Card Number").fill("4000003000001111");
  await page.getByLabel("expiry month and year").fill("1235");
  await page.getByLabel("CVV").fill("737");
  await page.getByLabel("Billing Zip").fill("32801");
}

/** The next order arrives, but its guest doesn't hear of it. */
async function loseNextAnswer(page: Page) {
  const sent: string[] = [];
  await page.route(
    /order\/submit/,
    async (route: Route) => {
      const request = route.request();
      sent.push(request.url());
      // Outside of the browser, the brand's host isn't known.
      const url = request.url().replace("//pq.", "//").replace("/api/", "/PQ/api/");
      await route.fetch({ url, headers: await request.allHeaders() });
      await route.abort("connectionreset");
    },
    { times: 1 },
  );
  return sent;
}

test.each(widths)(
  "at %i a guest pays with a new card, once, and follows the order",
  async (width) => {
    const page = await openSite("/menu", width);
    await checkOut(page);
    const step = (name: RegExp) => page.getByRole("tab", { name });
    await step(/Payment/).click();
    await page.getByText("Please specify a number").waitFor();
    await button(page, "increase Number of Guests").click();
    await page.getByRole("radio", { name: "No" }).last().click();
    await page.getByRole("radio", { name: "In the restaurant" }).click();
    await picture(page, "checkout-details", width);
    await answer(page, "Proceed to payment");

    const byCard = page.getByRole("radio", { name: "Credit/Debit Card" });
    await byCard.click();
    await enterCard(page);
    // Who looks at the details again chooses anew how to pay.
    await page.goBack();
    await step(/Payment/).click();
    expect(await byCard.isChecked()).toBe(false);
    await byCard.click();
    await enterCard(page);
    await enterContact(page);
    await page.getByLabel("Phone number", { exact: true }).fill("4075550142");
    await picture(page, "checkout-payment", width);

    const sent = await loseNextAnswer(page);
    await button(page, "Place Order").dblclick();
    await answer(page, "RETRY");
    await page.getByText("We have sent a confirmation to kim@example.com").waitFor();
    expect(sent).toHaveLength(1);
    await picture(page, "order-confirmation", width);
    const orderId = new URL(page.url()).searchParams.get("orderId");
    await page.reload();
    await page.getByRole("link", { name: "Track your Order" }).click();
    await page.getByText("Your order has been received.").waitFor();
    await picture(page, "order-status", width);

    // The way back to what is paid leads on to the menu.
    await page.goto("/commerce/checkout");
    await page.waitForURL(/\/(menu|locations)/);

    // As if the tab had been closed before the answer came.
    await page.evaluate((orderId) => {
      const sent = JSON.stringify([{ orderId, sentAt: Date.now() }]);
      localStorage.setItem("local:SENT_ORDERS", sent);
    }, orderId);
    await page.goto("/menu");
    await answer(page, "See Your Order");
    await page.getByText("We have sent a confirmation to kim@example.com").waitFor();
  },
  120_000,
);
