import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { getStarted, openApp, returningGuest } from "./open-app";

/** Screens that are still to come say it in capitals. */
const goBack = (page: Page) =>
  page
    .getByRole("button", { name: /^go back$/i })
    .first()
    .click();
const homeTab = (page: Page) => page.getByRole("tab", { name: "Home", selected: true });

test("a link opens its screen after the introduction, above the tabs", async () => {
  const page = await getStarted("/ot/abc");
  await page.getByText("Order Tracking").first().waitFor();
  await goBack(page);
  await homeTab(page).waitFor();
});

test.each([
  ["/ot", "Order Tracking", "Home"],
  ["/menu/%", "This restaurant's menu has no such category", "Now Offering Delivery!"],
  ["/pay?code=%00&code=..%2F", "Mobile Pay", "Home"],
  ["/nowhere/%E0%A4%A?x=%22%7D", null, "Home"],
])("the broken link %s leaves the guest somewhere to go on from", async (link, screen, after) => {
  const page = await getStarted(link);
  const failures: string[] = [];
  page.on("pageerror", ({ message }) => failures.push(message));
  if (screen) {
    await page.getByText(screen).first().waitFor();
    await goBack(page);
  }
  await page.getByText(after, { exact: true }).first().waitFor();
  expect(failures).toEqual([]);
});

/** On a wide window the phone has a panel beside it, from which links and messages are sent. */
test("a followed link and a push message for an order that is gone open a screen to go on from", async () => {
  const page = await openApp("/", async (page) => {
    await page.setViewportSize({ width: 1280, height: 900 });
    await page.addInitScript((stored) => Object.assign(localStorage, stored), {
      ...returningGuest,
      "PQ:local:POS_TOKEN": JSON.stringify({ checkReference: "gone" }),
    });
  });
  const phone = page.frameLocator("iframe[title=Phone]");
  await phone.getByRole("tab", { name: "Home", selected: true }).waitFor();

  await page.getByRole("button", { name: "Follow" }).click();
  await phone.getByRole("tab", { name: "Locations", selected: true }).waitFor();

  await page.getByRole("button", { name: "Send" }).click();
  await phone.getByRole("button", { name: "GO TO HOME" }).click();
  await phone.getByRole("tab", { name: "Home", selected: true }).waitFor();
});
