import type { Frame, Page } from "playwright-core";
import { inject } from "vitest";
import type { Records } from "../sandbox/frame/control";
import { openAsReturningGuest } from "./open-app";

/** A phone in its frame, and the page around it, whose panel sends links and messages. */
export interface FramedPhone {
  page: Page;
  phone: Frame;
}

/** Opens the app in a wide window. `address` may choose another phone: "/?os=android". */
export async function openWithPanel(
  address = "/",
  prepare?: (page: Page) => Promise<unknown>,
): Promise<FramedPhone> {
  const page = await openAsReturningGuest("PQ", address, async (page) => {
    await page.setViewportSize({ width: 1280, height: 900 });
    await prepare?.(page);
  });
  const frame = page.frameLocator("iframe[title=Phone]");
  await frame.getByRole("tab", { name: "Home", selected: true }).waitFor();
  return { page, phone: page.frames()[1] };
}

/** Follows a link in the running app. */
export async function follow(page: Page, link: string) {
  await page.getByLabel("Link").fill(new URL(link, page.url()).href);
  await page.getByRole("button", { name: "Follow" }).click();
}

/** Sends a push message to the app. */
export const notify = (page: Page) => page.getByRole("button", { name: "Send" }).click();

/**
 * Holds back the responses to some calls until `release` is called. The services still process the
 * calls at once. `sent` resolves once the first call has been processed.
 */
export async function holdResponses(page: Page, url: RegExp) {
  let [release, resolveSent] = [() => {}, () => {}];
  const released = new Promise<void>((resolve) => (release = resolve));
  const sent = new Promise<void>((resolve) => (resolveSent = resolve));
  await page.route(url, async (route) => {
    const response = await route.fetch();
    resolveSent();
    await released;
    await route.fulfill({ response });
  });
  return { sent, release };
}

/** Presses the back arrow of the screen in front. */
export const goBack = (phone: Page | Frame) =>
  phone
    .getByRole("button", { name: /^go back$/i })
    .first()
    .click();

/** Presses the phone's back button, which works only after a click in the app. */
export const pressBackButton = (phone: Frame) => phone.evaluate(() => history.back());

/** The code of a new check of $75.46. */
export const freshCheck = () => `1002004${String(Math.random()).slice(2, 7)}`;

/** Returns the id of the guest's open order. */
export async function orderIdOf(page: Page): Promise<string> {
  const response = await page.request.get("/PQ/api/order/details");
  return (await response.json()).response.order.orderId;
}

/** What the sandbox has charged, placed and booked, for all guests. */
export async function sandboxRecords(page: Page): Promise<Records> {
  // A full address, because a brand's host resolves only in the browser.
  return (await page.request.get(`${inject("url")}/sandbox/records`)).json();
}

/** The payments of an order (by its id) or of a check (by its code), in cents with their tips. */
export async function chargedFor(page: Page, orderOrCheck: string): Promise<number[]> {
  const { charges } = await sandboxRecords(page);
  return charges
    .filter(({ subject }) => [orderOrCheck, `check ${orderOrCheck}`].includes(subject))
    .map(({ amount, tip }) => amount + tip);
}
