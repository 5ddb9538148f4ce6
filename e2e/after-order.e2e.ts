import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { restaurantsOf } from "../sandbox/world/restaurants";
import { artefacts, openAsReturningGuest, press } from "./open-app";
import { orderAhead } from "./order-ahead";
import { placeOrder } from "./placed-order";

/** Takes a picture once a text no longer moves. */
async function picture(page: Page, name: string, words: string) {
  await page.waitForLoadState("networkidle");
  await page.getByText(words, { exact: true }).last().hover();
  await page.screenshot({ path: `${artefacts}/after-order-${name}.png` });
}

/**
 * Places an order outside of the app, and reloads the app or opens the link. The app then shows the
 * order's confirmation.
 */
async function openConfirmation(
  brand: "PQ" | "DZ" | "QN" | "A38" | "NQ" | "JX" = "PQ",
  link?: string,
) {
  const page = await openAsReturningGuest(brand);
  await page.getByText("Orlando Millenia").first().waitFor();
  const [{ number }] = restaurantsOf(brand);
  const order = await placeOrder(page, { brand, restaurantNum: number });
  await (link ? page.goto(`${link}?brand=${brand}`) : page.reload());
  await press(page, "Always Allow");
  return { page, ...order };
}

/** Moves an order's pickup to a time that is `minutes` from now. */
const bringForward = (page: Page, orderId: string, minutes: number) =>
  page.request.post("/sandbox/due", { data: { orderId, minutes } });

test("a guest tracks an order, and checks in at the restaurant", async () => {
  const { page, orderId, token } = await openConfirmation();
  await page.getByText("Thank you, Ana!").waitFor();
  await press(page, "See Details");
  await page.getByRole("dialog").getByText("Minestrone, Bowl x 2").waitFor();
  await picture(page, "details", "Order Details");
  await press(page, "close");

  await press(page, "Track your Order");
  await page.getByText("Your order has been received.").waitFor();
  const checkIn = page.getByRole("button", { name: "Check In When You Arrive" });
  expect(await checkIn.isEnabled()).toBe(false);
  await bringForward(page, orderId, 10);
  // The page polls every 30 seconds.
  await expect.poll(() => checkIn.isEnabled(), { timeout: 60_000 }).toBe(true);
  await picture(page, "check-in-opens", "Order Status Tracking");
  await checkIn.click();

  await press(page, "CHECK IN");
  await page.getByText("Please enter a parking spot number.").waitFor();
  await press(page, "Add");
  await page.getByLabel("Tap below to enter your parking spot number").fill("7");
  await picture(page, "check-in", "Arriving in a Red SUV");
  const sent: string[] = [];
  page.on("request", (request) => {
    if (request.url().includes("/curbside/checkin")) sent.push(request.postData() ?? "");
  });
  await page.getByRole("button", { name: "CHECK IN", exact: true }).dblclick();
  await page.getByText("Thank you for checking in!").waitFor();
  await picture(page, "checked-in", "Thank you for checking in!");
  expect(sent).toHaveLength(1);

  await press(page, "TRACK YOUR ORDER");
  await page.getByText("Parking Spot number").waitFor();
  const vehicle = page.getByText("Vehicle Details").locator("..");
  await vehicle.getByText("SUV", { exact: true }).waitFor();
  expect(await checkIn.count()).toBe(0);
  const known = await page.request.get(`/PQ/api/curbside/checksummary?tkn=${token}`);
  expect((await known.json()).orderSummary).toMatchObject({
    guestCheckedIn: true,
    ParkingSpot: "7",
    vehicleInformation: { vehicleType: "suv", vehicleColor: "red" },
  });
}, 120_000);

test("a start by a link shows the confirmation of an order above the link's screen", async () => {
  const { page } = await openConfirmation("PQ", "/ot/abc");
  await press(page, "See Details");
  await page.getByRole("dialog").getByText("Minestrone, Bowl x 2").waitFor();
});

test("a guest places a dine-in pre-order", async () => {
  const page = await orderAhead();
  const soups = page.getByText("Soups & Salads", { exact: true }).first();
  await page.addLocatorHandler(page.getByText("Now Offering Delivery!"), () =>
    press(page, "Close"),
  );
  await soups.click();
  for (const soup of ["Minestrone", "Roasted Tomato Soup", "Chicken & Gnocchi Soup"]) {
    await page
      .getByRole("button", { name: `Add ${soup}` })
      .first()
      .click();
    await page.getByRole("button", { name: /Add to pre-order/i }).click();
    await page.getByText("Item(s) added to cart").waitFor();
    if (soup.startsWith("Chicken")) await press(page, "View Cart");
    else await press(page, "Close");
  }
  await page.getByRole("button", { name: /^Review order/i }).click();
  await page.getByText("3 items in cart").waitFor();
  await page.getByText("Details", { exact: true }).click();
  await page.getByText("3 Cart Items").waitFor();
  await picture(page, "pre-order-cart", "3 Cart Items");
  await press(page, "close");

  const submit = page.getByRole("button", { name: "SUBMIT ORDER" });
  await page.getByLabel("First Name*").fill("Ana");
  await page.getByLabel("Last Name*").fill("O");
  await page.getByLabel("Mobile Number*").fill("4075550142");
  await page.getByLabel("Email*").fill("ana@example.com");
  await page.getByText("Must be minimum 2 characters").waitFor();
  expect(await submit.isEnabled()).toBe(false);
  await picture(page, "pre-order-checkout", "Must be minimum 2 characters");
  await page.getByLabel("Last Name*").fill("Ortega");
  const sent: string[] = [];
  page.on("request", (request) => {
    if (request.url().includes("/order/submit")) sent.push(request.postData() ?? "");
  });
  await submit.dblclick();
  await page.getByText("Your order is in").waitFor();
  await picture(page, "pre-order-confirmation", "Your order is in");
  expect(sent).toHaveLength(1);
  await press(page, "View More");
  await page.getByText("Chicken & Gnocchi Soup, Bowl", { exact: true }).last().waitFor();
  await page.getByText("Ana Ortega").waitFor();
});

test.each(["PQ", "DZ", "QN", "A38", "NQ", "JX"] as const)(
  "brand %s shows an order's confirmation, tracking and check-in",
  async (brand) => {
    const { page, orderId } = await openConfirmation(brand);
    await picture(page, `${brand}-confirmation`, "We have your order.");
    await bringForward(page, orderId, 10);
    await press(page, "Track your Order");
    const checkIn = page.getByRole("button", { name: "Check In When You Arrive" });
    await checkIn.waitFor();
    await picture(page, `${brand}-tracking`, "Order Status Tracking");
    await checkIn.click();
    await page.getByRole("button", { name: "CHECK IN", exact: true }).waitFor();
    await picture(page, `${brand}-check-in`, "Arriving in a Red SUV");
  },
);
