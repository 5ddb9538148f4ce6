/*
 * Opens the app by links and push messages, and checks which screen appears and what lies below
 * it. The first tests start the app on the link itself. The later ones use a panel page that holds
 * the phone as a part of it: `page` sends links and messages, while `phone` is where their effect
 * shows. Those tests store an order that the services don't know, so a push message leads to a
 * screen that offers the way home.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { setVisibility } from "./background";
import { setClockAhead } from "./clock";
import { getStarted, press, signIn } from "./open-app";
import { follow, goBack, notify, openWithPanel } from "./two-screens";

/**
 * Matches the tab only while it is selected, so waiting for it proves that the home screen is
 * showing and not just that the tabs exist.
 */
const homeTab = (page: Page) => page.getByRole("tab", { name: "Home", selected: true });

test("a link opens its screen after the introduction, above the tabs", async () => {
  const page = await getStarted("/ot/abc");
  await page.getByText("Order Tracking").first().waitFor();
  await goBack(page);
  await homeTab(page).waitFor();
});

// Each row holds the link, the words on its screen, and the words that show after going back. A
// `null` screen means that the link leads straight to the last words, with nothing to go back
// from.
test.each([
  ["/ot", "Order Tracking", "Home"],
  ["/menu/%", "This restaurant's menu has no such category", "Now Offering Delivery!"],
  ["/pay?code=%00&code=..%2F", "Mobile Pay", "Home"],
  ["/nowhere/%E0%A4%A?x=%22%7D", null, "Home"],
])("the broken link %s opens a working screen without errors", async (link, screen, after) => {
  const page = await getStarted(link);
  const failures: string[] = [];
  page.on("pageerror", ({ message }) => failures.push(message));
  if (screen) {
    await page.getByText(screen).first().waitFor();
    await goBack(page);
  }
  await page.getByText(after, { exact: true }).first().waitFor();
  // Comparing with an empty list, instead of its length, prints the messages if the test fails.
  expect(failures).toEqual([]);
});

/** The stored record of an awaited order that the services don't know. */
const unknownOrder = (checkReference = "gone") => ({
  "PQ:local:POS_TOKEN": JSON.stringify({ checkReference }),
});

/** Opens the app with a stored order that the services don't know. */
const openAwaitingOrder = () =>
  openWithPanel("/", (page) =>
    page.addInitScript((order) => Object.assign(localStorage, order), unknownOrder()),
  );

test("a link opens its tab, and a push message for an unknown order offers GO TO HOME", async () => {
  const { page, phone } = await openAwaitingOrder();
  await page.getByRole("button", { name: "Follow" }).click();
  await phone.getByRole("tab", { name: "Locations", selected: true }).waitFor();

  await notify(page);
  await phone.getByRole("button", { name: "GO TO HOME" }).click();
  await phone.getByRole("tab", { name: "Home", selected: true }).waitFor();
});

// The values lie on both sides of the 15-minute limit: 1 keeps the app running, while 16 and 600
// restart it.
test.each([1, 16, 600])(
  "after %i minutes in the background, links and notifications open their screens",
  async (minutes) => {
    const { page, phone } = await openAwaitingOrder();
    // The panel gets a full address, built on the origin of the page under test.
    const address = new URL("/locations/fl/kissimmee/1002", page.url()).href;
    await page.getByLabel("Link").fill(address);
    const restaurant = phone.getByRole("heading", { name: "Kissimmee West" });
    const checkIn = phone.getByRole("heading", { name: "Curbside Checkin" });

    /** After 15 minutes in the background, the app restarts. */
    const restarts = minutes > 15;
    let returns = 0;
    // Gives `false` if no restart is due, and awaiting that passes at once. The restart is
    // recognised by its request for the session.
    const waitForRestart = () => restarts && page.waitForResponse(/config\/initDetails/);
    /**
     * Returns to the app by a link or a push message, which phones deliver before they report the
     * app as active.
     */
    async function returnBy(press: "Follow" | "Send") {
      // Here `press` is the name of a panel button, and hides the imported function of that name.
      await setVisibility(phone, "hidden");
      await phone.evaluate(setClockAhead, minutes * 60_000);
      // Another order each time: the app may still be deleting the last one, which it has looked up.
      const order = unknownOrder(`gone ${++returns}`);
      await phone.evaluate((order) => Object.assign(localStorage, order), order);
      // The phone is still hidden at this point, so the link or message arrives before the app
      // becomes active.
      await page.getByRole("button", { name: press }).click();
      // The wait starts before the phone becomes visible, because a response that came earlier
      // would be missed.
      const loaded = waitForRestart();
      await setVisibility(phone, "visible");
      await loaded;
    }

    await returnBy("Follow");
    await restaurant.waitFor();
    await returnBy("Send");
    await checkIn.waitFor();
    await phone.getByRole("button", { name: "GO TO HOME" }).click();

    await signIn(phone);
    await returnBy("Send");
    // After a restart, a signed-in member has to pass the biometric check before the message's
    // screen opens.
    if (restarts) await press(phone, "Recognised");
    await checkIn.waitFor();
    await returnBy("Follow");
    // This time the check is cancelled, which makes the app load its session once more. The link
    // must survive that too, so its restaurant is awaited afterwards.
    if (restarts) {
      const loaded = waitForRestart();
      await press(phone, "CANCEL");
      await loaded;
    }
    await restaurant.waitFor();
  },
);

test("a link opens its screen despite an open sheet, and again after the session has expired", async () => {
  const { page, phone } = await openAwaitingOrder();
  await signIn(phone);
  await follow(page, `/menu-details/soup/${dishId("minestrone")}`);
  await phone.getByRole("button", { name: /ADD TO CART/i }).click();
  await phone.getByRole("button", { name: "Confirm" }).waitFor();
  // The sheet with "Confirm" is still open when this link arrives.
  await follow(page, "/locations/fl/kissimmee/1002");
  const restaurant = phone.getByRole("heading", { name: "Kissimmee West" });
  await restaurant.waitFor();

  const session = "**/config/initDetails*";
  // Lets the real response through, but replaces its profile, so that the member comes back as a
  // guest when the app asks for its session.
  await page.route(session, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.response.profile = { transient: true };
    await route.fulfill({ json });
  });
  // The connection is cut for the whole browser context, so for the panel and the phone alike. The
  // clock moves on while the app is offline, and the expiry shows once it is online again.
  await page.context().setOffline(true);
  await phone.getByText("No internet connection").waitFor();
  await phone.evaluate(setClockAhead, 6 * 60_000);
  await page.context().setOffline(false);
  await phone.getByText("Session Expired").waitFor();
  // The new session after "Ok" must be a real one, so the changed response has to go first.
  await page.unroute(session);
  const started = page.waitForResponse(/config\/initDetails/);
  await press(phone, "Ok");
  await started;
  await restaurant.waitFor();
});
