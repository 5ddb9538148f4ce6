import type { Frame } from "playwright-core";
import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { chooseTomorrow } from "./choose-tomorrow";
import { enterCard, enterContact, refusedCard } from "./enter-details";
import { createAccount, fillSignUp, press } from "./open-app";
import { placeUnknownOrder } from "./placed-order";
import {
  chargedFor,
  type FramedPhone,
  follow,
  freshCheck,
  goBack,
  holdResponses,
  openWithPanel,
  orderIdOf,
  pressBackButton,
  sandboxRecords,
} from "./two-screens";
import { bookTwoTables, chooseParty } from "./two-tables";

const soup = `/menu-details/soup/${dishId("minestrone")}`;
const linkTo = (check: string) => `/pay?paymentCode=${check}`;

const button = (phone: Frame, name: string | RegExp) =>
  phone.getByRole("button", { name, exact: true });
const choose = (phone: Frame, name: string) => phone.getByRole("radio", { name }).click();
const waitForText = (phone: Frame, text: string | RegExp) =>
  phone.getByText(text).filter({ visible: true }).first().waitFor();

/** Adds a soup to the cart. Returns the order's id. */
async function addSoup({ page, phone }: FramedPhone) {
  await follow(page, soup);
  await button(phone, /ADD TO CART/i).click();
  // Not for an earlier day: other tests' orders could fill its pickup times.
  await chooseTomorrow(phone, 3);
  await press(phone, "Confirm");
  await button(phone, "View Cart").waitFor();
  return orderIdOf(page);
}

/** Opens the checkout from a dish's page. */
async function checkOut(phone: Frame) {
  await button(phone, /^cart/i).click();
  await button(phone, /^Checkout/).click();
  await phone.getByText("No thanks, go to checkout").click();
  await waitForText(phone, "Pickup Details");
}

async function goOnToPayment(phone: Frame) {
  await button(phone, "increase Number of Guests").click();
  await phone.getByRole("radio", { name: "No" }).last().click();
  await choose(phone, "In the restaurant");
  await press(phone, "Proceed to payment");
}

/** Opens a new check. Returns its code. */
async function openCheck({ page, phone }: FramedPhone) {
  const check = freshCheck();
  await follow(page, linkTo(check));
  await waitForText(phone, `100-200-4${check.slice(7, 9)}-${check.slice(9)}`);
  await waitForText(phone, "$90.55");
  return check;
}

const enterEmail = (phone: Frame) => phone.getByLabel("Email*").fill("kim@example.com");

async function openSheet(phone: Frame, wallet: string) {
  await choose(phone, wallet);
  await button(phone, new RegExp(`^Pay with ${wallet}`, "i")).click();
  await button(phone, "Approve").waitFor();
}

/** Approves the payment, and waits for any outcome. */
async function approve(phone: Frame) {
  await press(phone, "Approve");
  await waitForText(
    phone,
    /Payment Complete|Payment Not Sent|Order Confirmation|Unable to process/,
  );
}

/** Opens a checkout above a check, and pays for the order. */
async function orderOverCheck(app: FramedPhone, atCheckout?: () => Promise<unknown>) {
  const { page, phone } = app;
  const order = await addSoup(app);
  const check = await openCheck(app);
  await follow(page, soup);
  await checkOut(phone);
  await atCheckout?.();
  await goOnToPayment(phone);
  await phone.getByLabel("Phone number", { exact: true }).fill("4075550142");
  await openSheet(phone, "Apple Pay");
  await approve(phone);
  return { order: await chargedFor(page, order), check: await chargedFor(page, check) };
}

/** Follows a link to the form that changes a reservation, and waits until it has loaded. */
async function openChange({ page, phone }: FramedPhone, link: string, guests: number) {
  await follow(page, link);
  await button(phone, `Party Size ${guests} Guests`).waitFor();
}

async function confirmCancelling(phone: Frame) {
  await press(phone, "YES");
  await waitForText(phone, "Reservation Cancelled Successfully");
}

/** The first press on CHECK IN asks for the parking spot. */
async function enterSpot(phone: Frame) {
  await press(phone, "CHECK IN");
  await press(phone, "Add");
  await phone.getByLabel("Tap below to enter your parking spot number").fill("7");
}

interface Journey {
  name: string;
  /** The app's address, if the journey needs another phone. */
  address?: string;
  /** Returns what the sandbox has recorded. Amounts are in cents. */
  play: (app: FramedPhone) => Promise<object>;
  done: object;
}

const journeys: Journey[] = [
  {
    name: "a member's checkout opened above a check pays only the order",
    async play(app) {
      await createAccount(app.phone);
      return orderOverCheck(app);
    },
    done: { order: [853], check: [] },
  },
  {
    name: "signing in at a checkout above a check still pays only the order",
    play: (app) =>
      orderOverCheck(app, async () => {
        await press(app.phone, "Log In");
        await fillSignUp(app.phone);
        await app.phone.getByText("Skip for Now").click();
      }),
    done: { order: [853], check: [] },
  },
  {
    name: "Google Pay's approval charges nothing once another check is open",
    address: "/?os=android",
    async play(app) {
      const first = await openCheck(app);
      await enterEmail(app.phone);
      await openSheet(app.phone, "Google Pay");
      const other = await openCheck(app);
      await approve(app.phone);
      return { first: await chargedFor(app.page, first), other: await chargedFor(app.page, other) };
    },
    done: { first: [], other: [] },
  },
  {
    name: "PayPal's approval pays the chosen tip after links to the same check and to a dish",
    async play(app) {
      const check = await openCheck(app);
      await app.phone.getByText("10%", { exact: true }).click();
      await enterEmail(app.phone);
      await openSheet(app.phone, "PayPal");
      await follow(app.page, linkTo(check));
      await follow(app.page, soup);
      await waitForText(app.phone, /ADD TO CART/i);
      await approve(app.phone);
      return { check: await chargedFor(app.page, check) };
    },
    done: { check: [8301] },
  },
  {
    name: "Apple Pay's approval pays its order although a check is open above it",
    async play(app) {
      const { page, phone } = app;
      const order = await addSoup(app);
      await checkOut(phone);
      await goOnToPayment(phone);
      await enterContact(phone);
      await phone.getByLabel("Phone number", { exact: true }).fill("4075550142");
      await openSheet(phone, "Apple Pay");
      const check = await openCheck(app);
      await approve(phone);
      return { order: await chargedFor(page, order), check: await chargedFor(page, check) };
    },
    done: { order: [853], check: [] },
  },
  {
    name: "an order that joining a waitlist has moved is placed at the restaurant that its checkout shows",
    async play(app) {
      const { page, phone } = app;
      const order = await addSoup(app);
      await checkOut(phone);
      await waitForText(phone, "Orlando Millenia");
      await follow(page, "/locations/fl/tampa/1003");
      await button(phone, /Join waitlist/i).click();
      await phone.getByText("Amenities").waitFor({ state: "hidden" });
      await pressBackButton(phone);
      await waitForText(phone, "Amenities");
      await pressBackButton(phone);
      await button(phone, /^Checkout/).click();
      await phone.getByText("No thanks, go to checkout").click();
      await button(phone, /Ordering From.*Tampa/).waitFor();
      await goOnToPayment(phone);
      await enterContact(phone);
      await phone.getByLabel("Phone number", { exact: true }).fill("4075550142");
      await openSheet(phone, "Apple Pay");
      await approve(phone);
      const { placedOrders } = await sandboxRecords(page);
      return { placedAt: placedOrders.find(({ id }) => id === order)?.restaurant };
    },
    done: { placedAt: 1003 },
  },
  {
    name: "a card declined below a link's screen shows an error, and the back button returns to the check",
    async play(app) {
      const { page, phone } = app;
      const check = await openCheck(app);
      await enterEmail(phone);
      await choose(phone, "Credit/Debit Card");
      await enterCard(phone, refusedCard);
      await page.route(/mobilePay\/payment/, async (route) => {
        await follow(page, soup);
        await waitForText(phone, /ADD TO CART/i);
        await route.continue();
      });
      await press(phone, "Pay");
      await waitForText(phone, "Unable to process payment");
      await press(phone, "OK");
      await phone.getByText("Unable to process payment").waitFor({ state: "detached" });
      await pressBackButton(phone);
      await waitForText(phone, "Card ending in 0402");
      return { check: await chargedFor(page, check) };
    },
    done: { check: [] },
  },
  {
    name: "a confirmation shows and cancels its own reservation after a link to change it",
    async play(app) {
      const { phone } = app;
      const { own, parties } = await bookTwoTables(app);
      await openChange(app, `/reservations?confirmationNumber=${own}`, 5);
      await goBack(phone);
      await button(phone, "Party Size 2 Guests").waitFor();
      await goBack(phone);
      await waitForText(phone, "5 Guests");
      await press(phone, "Cancel Reservation");
      await confirmCancelling(phone);
      return { parties: await parties() };
    },
    done: { parties: ["cancelled", 3] },
  },
  {
    name: "an open cancel dialog cancels its own reservation after a link to another, even if loading fails",
    async play(app) {
      const { page, phone } = app;
      const { other, parties } = await bookTwoTables(app);
      await press(phone, "Cancel Reservation");
      await openChange(app, `/reservations/edit-details?confirmationNumber=${other}`, 3);
      await page.route(/reservations\/lookup/, (route) => route.fulfill({ status: 400, json: {} }));
      await goBack(phone);
      await press(phone, "OK");
      await confirmCancelling(phone);
      return { parties: await parties() };
    },
    done: { parties: ["cancelled", 3] },
  },
  {
    name: "the form changes its own reservation after a link has cancelled another",
    async play(app) {
      const { page, phone } = app;
      const { own, other, parties } = await bookTwoTables(app);
      await press(phone, "BACK TO HOME");
      await openChange(app, `/reservations/edit-details?confirmationNumber=${own}`, 5);
      await follow(page, `/reservations?confirmationNumber=${other}&action=cancel`);
      await confirmCancelling(phone);
      await press(phone, "OK");
      await goBack(phone);
      await button(phone, "Party Size 5 Guests").waitFor();
      await chooseParty(phone, 4);
      await press(phone, "UPDATE RESERVATION");
      await waitForText(phone, "Your reservation has been confirmed");
      return { parties: await parties() };
    },
    done: { parties: [4, "cancelled"] },
  },
  {
    name: "a cancellation that ends after a link to another reservation leaves that one's form open",
    async play(app) {
      const { page, phone } = app;
      const { own, other, parties } = await bookTwoTables(app);
      const cancellation = await holdResponses(page, new RegExp(`reservations/?.*${own}`));
      await press(phone, "Cancel Reservation");
      await press(phone, "YES");
      await cancellation.sent;
      await follow(page, `/reservations/edit-details?confirmationNumber=${other}`);
      await waitForText(phone, "3 Guests");
      cancellation.release();
      await waitForText(phone, "Your other reservation has been successfully cancelled.");
      await press(phone, "OK");
      await chooseParty(phone, 4);
      await press(phone, "UPDATE RESERVATION");
      await waitForText(phone, "Your reservation has been confirmed");
      await waitForText(phone, "4 Guests");
      return { parties: await parties() };
    },
    done: { parties: ["cancelled", 4] },
  },
  {
    name: "a check-in that ends after a link to another order leaves that order's check-in open",
    async play(app) {
      const { page, phone } = app;
      const orders = [await placeUnknownOrder(page), await placeUnknownOrder(page)];
      for (const { orderId } of orders)
        await page.request.post("/sandbox/due", { data: { orderId, minutes: 10 } });
      const [own, other] = orders.map(
        ({ token }) => `/customer-service/curbside-checkin?tkn=${token}`,
      );
      await follow(page, own);
      await enterSpot(phone);
      const checkIn = await holdResponses(page, /curbside\/checkin/);
      const otherCheck = await holdResponses(page, /curbside\/checksummary/);
      await press(phone, "CHECK IN");
      await checkIn.sent;
      await follow(page, other);
      await otherCheck.sent;
      checkIn.release();
      await page.waitForResponse(/curbside\/checkin/);
      otherCheck.release();
      await enterSpot(phone);
      await press(phone, "CHECK IN");
      await waitForText(phone, "Thank you for checking in!");
      const { placedOrders } = await sandboxRecords(page);
      const isCheckedIn = ({ orderId }: { orderId: string }) =>
        placedOrders.find(({ id }) => id === orderId)?.isCheckedIn;
      return { checkedIn: orders.map(isCheckedIn) };
    },
    done: { checkedIn: [true, true] },
  },
];

for (const { name, address, play, done } of journeys) {
  test(name, async () => expect(await play(await openWithPanel(address))).toEqual(done));
}
