import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts, openAsReturningGuest, signIn } from "./open-app";

const picture = async (page: Page, name: string) => {
  await page.waitForLoadState("networkidle");
  await page.screenshot({ path: `${artefacts}/wine-${name}.png` });
};

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const heading = (page: Page, name: string) => page.getByRole("heading", { exact: true, name });

/** Signs in as Ana, the only member with a wine locker, and opens the locker. */
async function openLocker(page: Page) {
  await signIn(page, "ana@example.com");
  await button(page, "Wine Locker").click();
  await button(page, "GET STARTED").waitFor();
  await picture(page, "introduction");
  await button(page, "GET STARTED").click();
  await heading(page, "Ana's Locker").waitFor();
  await picture(page, "locker");
}

test("a guest finds wines by filter and by search, asks for one, and invites a keyholder", async () => {
  const page = await openAsReturningGuest("QN");
  await openLocker(page);

  await button(page, "Add A Wine").click();
  await button(page, "Albariño").waitFor();
  await picture(page, "list");
  await button(page, "Filter").click();
  await page.getByRole("checkbox", { name: "Bordeaux" }).click();
  await page.getByRole("checkbox", { name: "Burgundy" }).click();
  await picture(page, "filter");
  await button(page, "APPLY").click();
  await page.getByText("Domaine Vauclair 2018").waitFor();
  await page.getByText("Château Rivière 2015").waitFor();
  await picture(page, "filtered");
  await button(page, "CLEAR FILTERS").click();
  await button(page, "Albariño").waitFor();

  await page.getByLabel("Search by Name, Region, Varietal or Vintage").fill("riviere");
  await page.getByText("Château Rivière 2015").click();
  await button(page, "ADD TO MY WINE LOCKER").click();
  await button(page, "increase quantity").click();
  await picture(page, "details");
  await button(page, "SEND REQUEST").dblclick();
  await heading(page, "Request sent successfully").waitFor();
  await picture(page, "requested");
  await button(page, "BACK TO WINE LOCKER").click();
  await page.getByText("( + 2 Pending )").waitFor();

  const email = `kim${Date.now()}@example.com`;
  await button(page, "View Keyholders").click();
  await heading(page, "Owner").waitFor();
  await picture(page, "keyholders");
  await button(page, "ADD NEW KEYHOLDER").click();
  await page.getByLabel("First Name").fill("Kim");
  await page.getByLabel("Last Name").fill("Li");
  await page.getByLabel("Email").fill("kim@");
  await page.getByText("Please enter a valid email").waitFor();
  await page.getByLabel("Email").fill(email);
  await button(page, "ADD KEYHOLDER").click();
  await heading(page, "Keyholder Added").waitFor();
  await button(page, "BACK TO WINE LOCKER").click();
  await button(page, "View Keyholders").click();
  await page.getByText(email).waitFor();
});

test("if one of two wine gifts fails, SEND GIFT sends only that one again", async () => {
  const friend = `friend${Date.now()}@example.com`;
  const page = await openAsReturningGuest("QN");
  let calls = 0;
  await page.route("**/winelocker/locker/gift/create*", (route) => {
    calls += 1;
    return calls === 2 ? route.fulfill({ status: 400, json: {} }) : route.continue();
  });
  await openLocker(page);
  await button(page, "Send A Wine Gift").click();
  await page.getByRole("checkbox", { name: "Stone Gate Cabernet" }).click();
  await button(page, "More of Stone Gate Cabernet").click();
  await page.getByRole("checkbox", { name: "Clos des Brumes" }).click();
  await picture(page, "gift-wines");
  await button(page, "CONTINUE").click();

  await page.getByLabel("Enter recipient email").fill("friend@");
  await page.getByText("Please enter a valid email for the giftee").waitFor();
  expect(await button(page, "CONTINUE").isEnabled()).toBe(false);
  await page.getByLabel("Enter recipient email").fill(friend);
  await picture(page, "gift-recipient");
  await button(page, "CONTINUE").click();

  await page.getByLabel("First Name").fill("Mia");
  await page.getByLabel("Last Name").fill("Marsh");
  await page.getByLabel("Gift message").fill("To your new house!");
  const wines = page.getByText("Wine details").last().locator("..");
  await wines.getByText("3 Bottles").waitFor();
  await picture(page, "gift-message");
  await button(page, "SEND GIFT").click();
  await page.getByText("Your request to send a gift was not completed").waitFor();
  await button(page, "Okay").click();
  await button(page, "SEND GIFT").dblclick();
  await heading(page, "Wine Gift Confirmation").waitFor();
  await wines.getByText("3 Bottles").waitFor();
  await picture(page, "gift-sent");
  expect(calls).toBe(3);
  const { mails } = (await (await page.request.get("/sandbox")).json()) as {
    mails: { to: string }[];
  };
  expect(mails.filter(({ to }) => to === friend)).toHaveLength(2);

  await button(page, "BACK TO MY WINE LOCKER").click();
  await button(page, "Wine Locker History").click();
  await page.getByRole("tab", { name: "GIFTS" }).click();
  await page.getByText("Mia Marsh").first().waitFor();
  await picture(page, "history");

  await button(page, "menu").click();
  await button(page, "Wine Locker").click();
  await page.getByRole("tab", { name: "MY LOCKER" }).waitFor();
});
