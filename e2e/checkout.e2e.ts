import type { Page, Route } from "playwright-core";
import { expect, test } from "vitest";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { dishId } from "../sandbox/world/menu/catalogue";
import { chooseTomorrow } from "./choose-tomorrow";
import { enterCard, enterContact } from "./enter-details";
import { fillSlot } from "./fill-slot";
import { artefacts, enterAccount, newMember, openAsReturningGuest, press } from "./open-app";
import { sandboxOrder } from "./sandbox-order";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true });
const choose = (page: Page, choice: string) => page.getByRole("radio", { name: choice }).click();

/** Takes a picture once a button no longer moves. */
async function picture(page: Page, name: string, resting = "Proceed to payment") {
  await button(page, resting).hover();
  await page.screenshot({ path: `${artefacts}/checkout-${name}.png` });
}

const soup = `/menu/dishes/${dishId("minestrone")}`;

/** Adds a soup to the cart, and opens the cart. */
async function fillCart(page: Page, chooseDay?: (page: Page) => Promise<unknown>) {
  await button(page, /ADD TO CART/i).click();
  await chooseDay?.(page);
  await press(page, "Confirm");
  await button(page, "View Cart").click();
}

async function checkOut(page: Page, title = "Pickup Details") {
  await button(page, /^Checkout/).click();
  await page.getByText("No thanks, go to checkout").click();
  await page.getByText(title).first().waitFor();
}

const wantSilverware = (page: Page) =>
  page.getByRole("radio", { name: "Yes", exact: true }).last().click();

async function chooseCar(page: Page) {
  await button(page, /^Vehicle Type/).click();
  await page.getByRole("menuitem", { name: "SUV" }).click();
  await choose(page, "Red");
}

const confirmed = (page: Page, email = "kim@example.com") =>
  page.getByText(`We have sent a confirmation to ${email}`).waitFor();

/** The total at the bottom of the page, in cents. */
async function toPay(page: Page) {
  const amounts = await page.getByText(/^\$\d+\.\d\d$/).allTextContents();
  return Math.round(Number(amounts.at(-1)?.slice(1)) * 100);
}

const paid = ({ paymentGroup = [] }: CommerceOrder) =>
  paymentGroup?.map(({ paymentMethod, amount, tipAmount }) => [
    paymentMethod,
    Math.round(((amount ?? 0) + (tipAmount ?? 0)) * 100),
  ]);

/** Places the order, and returns it from the response. */
async function placeOrder(
  page: Page,
  label = "Place Order",
  clickCount = 2,
): Promise<CommerceOrder> {
  const placed = page.waitForResponse(/order\/submit/);
  await button(page, label).click({ clickCount });
  return (await (await placed).json()).response.order;
}

test("a curbside order whose pickup time fills up during payment gets another time", async () => {
  const page = await openAsReturningGuest("PQ", soup);
  // Not for tomorrow: this test fills up a pickup time, and other tests order for tomorrow.
  await fillCart(page, () => chooseTomorrow(page, 2));
  await checkOut(page);
  await press(page, "Proceed to payment");
  await page.getByText("Please specify a number").waitFor();
  await picture(page, "missing");
  await button(page, "increase Number of Guests").click();
  await wantSilverware(page);
  await press(page, "Proceed to payment");
  await page.getByText("Please enter all highlighted fields.").waitFor();
  await press(page, "OK");
  await page.getByText("Please select vehicle type").waitFor();
  await chooseCar(page);
  await page.getByLabel("Mobile Phone").fill("4075550142");
  await picture(page, "car");
  await press(page, "Proceed to payment");

  await choose(page, "Pay at Restaurant");
  await press(page, "Place Order");
  await page.getByText("Please enter first name").waitFor();
  await enterContact(page);
  const total = await toPay(page);
  const { pickup } = await sandboxOrder(page);
  const [date, time, half] = pickup.split(" ");
  await fillSlot({ date, time: `${time} ${half}` });
  await press(page, "Place Order");
  await page.getByText("Pickup Time is Not Available").waitFor();
  await picture(page, "full-slot", "Confirm");
  const order = await placeOrder(page, "Confirm");
  await confirmed(page);
  expect(paid(order)).toEqual([["inStorePayment", total]]);
  expect(order.shippingGroup).toMatchObject({ carType: "SUV", carColor: "Red" });
  expect(`${order.pickupDate} ${order.pickupTime}`).not.toBe(pickup);
});

/** Settings that turn off questions and offers of the checkout. */
const questionsOff = {
  paymentCVV_enabled: "false",
  enableShoppingCartSmartRec: "false",
  defaultSilverwareValue: "true",
  noOfGuestEnabled: false,
};

async function turnOffQuestions(page: Page) {
  const settings = Object.entries(questionsOff);
  await page.route(/config\/appinit|checkout\/init/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    const { configs } = json.appConfigData ?? {};
    const asked = configs ?? json.response;
    for (const [name, value] of settings) asked[name] = value;
    await route.fulfill({ json });
  });
}

test("a returning guest needs four taps from the cart to the placed order", async () => {
  const page = await openAsReturningGuest("PQ", soup, turnOffQuestions);
  await fillCart(page, chooseTomorrow);
  await button(page, /^Checkout/).click();
  await button(page, "Log In").click();
  const member = await newMember();
  await enterAccount(page, member);
  await chooseCar(page);
  await press(page, "go back");

  await button(page, /^Checkout/).click();
  await press(page, "Proceed to payment");
  await page.getByText("1111", { exact: true }).click();
  const total = await toPay(page);
  const order = await placeOrder(page, "Place Order", 1);
  await confirmed(page, member);
  expect(paid(order)).toEqual([["creditCard", total]]);
});

/** Returns a town where restaurants still deliver today. */
function openTown() {
  const options = { hour: "numeric", hourCycle: "h23", timeZone: "America/New_York" } as const;
  return Number(new Intl.DateTimeFormat("en", options).format(new Date())) < 19
    ? "Orlando"
    : "Torrance";
}

test("a delivery whose response is lost is charged once after RETRY", async () => {
  const page = await openAsReturningGuest("PQ", soup);
  await fillCart(page);
  await button(page, /^Pickup: /).click();
  await page.getByRole("tab", { name: "Delivery" }).first().click();
  await press(page, "Confirm");
  const address = `12 Main Street, ${openTown()}`;
  await page.getByLabel("Enter address*").fill(address);
  await page.getByRole("button", { name: address }).click();
  await press(page, "Continue");
  await page.getByText("Great news!").waitFor();
  await button(page, "Continue").last().click();
  await button(page, "cart, 1").click();
  await checkOut(page, "Delivery Details");
  await wantSilverware(page);
  await page.getByLabel("Add Suite/Apartment #").fill("4 B");
  await press(page, "Proceed to payment");
  await page.getByText("Please enter all highlighted fields.").waitFor();
  await press(page, "OK");
  await page.getByLabel("Phone number").first().fill("4075550142");
  await picture(page, "delivery");
  await press(page, "Proceed to payment");

  await choose(page, "Credit/Debit Card");
  await enterContact(page);
  await enterCard(page);
  await press(page, "Place Order");
  await page.getByText("Delivery Time Update").waitFor();
  await press(page, "CONTINUE");
  const total = await toPay(page);
  const loseResponse = async (route: Route) => {
    await route.fetch();
    await route.abort("connectionreset");
  };
  await page.route(/order\/submit/, loseResponse, { times: 1 });
  const placing = placeOrder(page);
  await press(page, "RETRY");
  const order = await placing;
  await confirmed(page);
  expect(paid(order)).toEqual([["creditCard", total]]);
  expect(order.shippingGroup).toMatchObject({ address1: "12 Main Street", address2: "4 B" });
});

test.each(["DZ", "QN", "A38", "NQ", "JX"])(
  "brand %s shows its checkout up to the payment",
  async (brand) => {
    const page = await openAsReturningGuest(brand, soup);
    await fillCart(page, chooseTomorrow);
    await checkOut(page);
    await picture(page, `details-${brand}`);
    await button(page, "increase Number of Guests").click();
    await wantSilverware(page);
    await choose(page, "In the restaurant");
    await press(page, "Proceed to payment");
    await choose(page, "Pay at Restaurant");
    await page.getByText("Order Summary").scrollIntoViewIfNeeded();
    await page.screenshot({ path: `${artefacts}/checkout-payment-${brand}.png` });
  },
);
