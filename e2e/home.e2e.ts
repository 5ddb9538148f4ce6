/*
 * Walks a guest through the restaurant page and the home screen, and saves a picture at each state
 * of interest. The first test ends by reading the cart and the order from the sandbox, so it
 * checks what the services hold and not just the screen. The second test builds its states in one
 * page, each on top of the last: a waitlist entry in local storage, a signed-in member, then a
 * placed order. After each change to the storage or the order it reloads, so that the app starts
 * with the new state.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { chooseTomorrow } from "./choose-tomorrow";
import { artefacts, declineDelivery, openAsReturningGuest, press, signIn } from "./open-app";
import { placeOrder } from "./placed-order";
import { sandboxCart, sandboxOrder } from "./sandbox-order";

async function picture(page: Page, name: string) {
  await page.waitForLoadState("networkidle");
  await page.screenshot({ path: `${artefacts}/${name}.png` });
}

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });

/**
 * Writes under the prefix of brand PQ, so it has no effect on another brand's stored values.
 * `evaluate` passes a single argument to the page, hence the pair.
 */
const store = (page: Page, key: string, value: string) =>
  page.evaluate(([name, text]) => localStorage.setItem(name, text), [`PQ:local:${key}`, value]);

/** The response for a guest on the waitlist. */
const fifthInLine = {
  waitListInfo: {
    restaurantDetail: { restaurantNumber: 1001, restaurantName: "Orlando Millenia" },
    waitListDetail: { waitListId: "w1", visitId: "v1", partySize: 4, waitListPositionValue: 5 },
  },
};

/** Returns the minutes until an order is due: 30, or fewer shortly before midnight. */
function soonToday() {
  const clock = { timeZone: "America/New_York", hour12: false } as const;
  // The seconds are split off too, but stay unused.
  const [hours, minutes] = new Date().toLocaleTimeString("en-US", clock).split(":").map(Number);
  // At 23:45 in New York, 1439 - 1380 - 45 leaves 14 minutes; at noon the limit of 30 applies, and
  // at 23:59 the result is 1 instead of 0. Some engines write midnight as hour 24, which `% 24`
  // turns into 0.
  return Math.max(1, Math.min(30, 24 * 60 - 1 - (hours % 24) * 60 - minutes));
}

test("a guest looks at their restaurant's page, and orders from it", async () => {
  const page = await openAsReturningGuest();
  await button(page, "Orlando Millenia").click();
  await page.getByRole("dialog").getByText("Orlando Millenia").click();
  await page.getByRole("heading", { name: "Amenities" }).waitFor();
  // `nth` counts from zero, so this is the second choice.
  await page.getByRole("radio").nth(1).click();
  await page.getByText("Tomorrow").waitFor();
  await picture(page, "restaurant-PQ");

  await button(page, "Order To Go").click();
  await declineDelivery(page);
  await button(page, "Soups & Salads").click();
  await page.getByText("Minestrone", { exact: true }).click();
  await button(page, /ADD TO CART/i).click();
  await chooseTomorrow(page);
  await button(page, "Confirm").click();
  await button(page, "View Cart").waitFor();
  expect((await sandboxCart(page)).lines).toEqual(["1 Minestrone"]);
  expect((await sandboxOrder(page)).restaurant).toBe(1001);
});

test("home shows the place in the waitlist, recent orders and the current order", async () => {
  const page = await openAsReturningGuest();
  await button(page, "ORDER TO GO").waitFor();
  await button(page, "Orlando Millenia").waitFor();
  await picture(page, "home-new");

  // The route must exist before the reload, and its path must name the same entry as the stored
  // WAITLIST_ID.
  await page.route("**/api/waitlist/w1?*", (route) => route.fulfill({ json: fifthInLine }));
  await store(page, "WAITLIST_ID", "w1");
  await store(page, "JOIN_WAITLIST_TIMESTAMP", String(Date.now()));
  await page.reload();
  await page.getByText("View waitlist details").waitFor();
  await picture(page, "home-in-line");
  // Time 0 lies in 1970, so the entry counts as long past. The route still answers with place 5,
  // yet home offers to join again.
  await store(page, "JOIN_WAITLIST_TIMESTAMP", "0");
  await page.reload();
  await button(page, "Join waitlist").waitFor();

  await signIn(page);
  await page.getByRole("tab", { name: "Home" }).click();
  await page.getByRole("heading", { name: "Recent Orders" }).waitFor();
  await picture(page, "home-recent-orders");

  const { orderId } = await placeOrder(page);
  await page.request.post("/sandbox/due", { data: { orderId, minutes: soonToday() } });
  await page.reload();
  // Both presses wait at the same time, so the test doesn't depend on which question comes first.
  await Promise.all([press(page, "Always Allow"), press(page, "Recognised")]);
  await page.getByRole("heading", { name: "Thank you, Ana!" }).waitFor();
  // Mark the confirmation as seen: until then, each start opens it again.
  await page.addInitScript(() => localStorage.removeItem("PQ:local:SENT_ORDERS"));
  // The script above first runs at this reload, before the app's own code reads the storage.
  await page.reload();
  await press(page, "Recognised");
  await page.getByText(/Your Current Order Details|Check-In for To Go order/).waitFor();
  await button(page, "Ana").waitFor();
  await picture(page, "home-running-order");
});
