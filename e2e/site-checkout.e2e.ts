import type { Page, Route } from "playwright-core";
import { expect, test } from "vitest";
import { checkOut, confirmed } from "./check-out-on-site";
import { enterCard, enterContact } from "./enter-details";
import { fillSlot } from "./fill-slot";
import { artefacts, fillSignIn, press } from "./open-app";
import { callFromSite, holdCode, openSite } from "./open-site";
import { chargedFor } from "./two-screens";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true });

const picture = (page: Page, name: string, width: number) =>
  page.screenshot({ path: `${artefacts}/site-${name}-${width}.png` });

/**
 * Lets the next order through, and drops its response. The returned list then contains the
 * request's URL.
 */
async function loseNextResponse(page: Page) {
  const sent: string[] = [];
  await page.route(
    /order\/submit/,
    async (route: Route) => {
      const request = route.request();
      sent.push(request.url());
      // `route.fetch()` can't resolve the brand's host, so the path names the brand.
      const url = request
        .url()
        .replace(/(\w+)\.(localhost:\d+)/, (_, brand, host) => `${host}/${brand.toUpperCase()}`);
      await route.fetch({ url, headers: await request.allHeaders() });
      await route.abort("connectionreset");
    },
    { times: 1 },
  );
  return sent;
}

/** The order's pickup time, as the services have stored it. */
const pickupTime = (page: Page) =>
  page.evaluate(async () => {
    const { response } = await (await fetch("/api/config/initDetails")).json();
    const { actualPickupDate, actualPickupTime } = response.orderContext;
    return { date: String(actualPickupDate), time: String(actualPickupTime) };
  });

test.each([
  [390, "DZ", 2003],
  [1280, "PQ", 1003],
] as const)(
  "at %i, an order at %s whose pickup time fills up gets another, survives a lost response, and can be tracked",
  async (width, brand, restaurantNum) => {
    const page = await openSite("/menu", width, brand);
    await page.getByRole("link", { name: "Minestrone" }).waitFor();
    const place = { restaurantNum, orderType: 0 };
    expect(await callFromSite(page, "PUT", "/api/order/location", place)).toBe(200);
    await checkOut(page);
    const step = (name: RegExp) => page.getByRole("tab", { name });
    await step(/Payment/).click();
    await page.getByText("Please specify a number").waitFor();
    await button(page, "increase Number of Guests").click();
    await page.getByRole("radio", { name: "No" }).last().click();
    await page.getByRole("radio", { name: "In the restaurant" }).click();
    await picture(page, "checkout-details", width);
    await button(page, "Proceed to payment").dblclick();

    const byCard = page.getByRole("radio", { name: "Credit/Debit Card" });
    await byCard.click();
    // The double click's second click mustn't press what has replaced the button.
    expect(await button(page, "CHECK BALANCE").count()).toBe(0);
    await enterCard(page);
    // Returning to the details resets the payment method.
    await page.goBack();
    await step(/Payment/).click();
    expect(await byCard.isChecked()).toBe(false);
    await byCard.click();
    await enterCard(page);
    await enterContact(page);
    await page.getByLabel("Phone number", { exact: true }).fill("4075550142");
    await picture(page, "checkout-payment", width);

    const wished = await pickupTime(page);
    await fillSlot({ ...wished, brand, restaurantNum });
    await press(page, "Place Order");
    await page.getByText("Pickup Time is Not Available").waitFor();
    await picture(page, "checkout-full-slot", width);
    const sent = await loseNextResponse(page);
    await button(page, "Confirm").dblclick();
    // The search for the refused order goes on, and may find the order before RETRY shows.
    await Promise.race([press(page, "RETRY"), confirmed(page)]);
    await confirmed(page);
    expect(sent).toHaveLength(1);
    await picture(page, "order-confirmation", width);
    const orderId = new URL(page.url()).searchParams.get("orderId") ?? "";
    expect(await chargedFor(page, orderId)).toHaveLength(1);
    await page.reload();
    await page.getByRole("link", { name: "Track your Order" }).click();
    await page.getByText("Your order has been received.").waitFor();
    await picture(page, "order-status", width);

    // Without an open order, the checkout redirects.
    await page.goto("/commerce/checkout");
    await page.waitForURL(/\/(menu|locations)/);

    // Simulate that the tab was closed before the response arrived.
    await page.evaluate((orderId) => {
      const sent = JSON.stringify([{ orderId, sentAt: Date.now() }]);
      localStorage.setItem("local:SENT_ORDERS", sent);
    }, orderId);
    await page.goto("/menu");
    await press(page, "See Your Order");
    await page.getByText("We have sent a confirmation to kim@example.com").waitFor();
  },
);

test("signing out in another tab reloads the checkout only after the order that is being sent", async () => {
  const page = await openSite("/customer-service/account-profile", 1280);
  await button(page, "LOG IN").first().click();
  await fillSignIn(page);
  await page.getByText("Log Out").waitFor();
  const account = await page.context().newPage();
  await account.goto("/customer-service/account-profile");
  await page.goto("/menu");
  await page.getByRole("link", { name: "Minestrone" }).waitFor();
  const place = { restaurantNum: 1003, orderType: 0 };
  expect(await callFromSite(page, "PUT", "/api/order/location", place)).toBe(200);
  await checkOut(page);
  await button(page, "increase Number of Guests").click();
  await page.getByRole("radio", { name: "No" }).last().click();
  await page.getByRole("radio", { name: "In the restaurant" }).click();
  await press(page, "Proceed to payment");
  await page.getByRole("radio", { name: "Pay at Restaurant" }).click();
  const release = await holdCode(page, "**/api/order/submit?*");
  const sent = page.waitForRequest(/order\/submit/);
  await press(page, "Place Order");
  await sent;
  await account.getByText("Log Out").click();
  await account.getByText("Please sign in to see your account.").waitFor();
  // Gives the checkout the time to reload.
  await account.goto("/menu");
  await account.getByRole("link", { name: "Minestrone" }).waitFor();
  release();
  await page.getByText("There is no need to order again.").waitFor();
});
