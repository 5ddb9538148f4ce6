import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts, openTabs, press, signIn } from "./open-app";

const openMore = (page: Page) => page.getByRole("tab", { name: "More" }).click();
const row = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

test.each([
  ["PQ", "Locations", "Menu & Order"],
  ["DZ", "Locations", "Menu & Order"],
  ["A38", "Locations", "Menu & Order"],
  ["QN", "Reservations", "Wine Locker"],
])("brand %s has its own tabs and menu", async (brand, thirdTab, firstRow) => {
  const page = await openTabs(`/?brand=${brand}`);
  // A loading app hides its tabs from screen readers, and from this query.
  const tabs = expect.poll(() => page.getByRole("tab").allTextContents(), { timeout: 30_000 });
  await tabs.toEqual(["Home", "Menu", thirdTab, "More"]);
  await page.screenshot({ path: `${artefacts}/home-${brand}.png` });

  await openMore(page);
  await row(page, firstRow).waitFor();
  await page.screenshot({ path: `${artefacts}/more-${brand}.png` });
});

async function signInAsMember(page: Page) {
  await signIn(page);
  await page.getByText("Ana Ortega").waitFor();
}

test("a guest signs in, is still signed in at the next start, and signs out", async () => {
  const page = await openTabs();
  await signInAsMember(page);
  await page.screenshot({ path: `${artefacts}/more-signed-in.png` });
  await row(page, "My Account").click();
  await page.getByRole("img", { name: "back" }).click();
  await page.getByText("Ana Ortega").waitFor();

  await page.reload();
  await press(page, "Recognised");
  await openMore(page);
  await page.getByText("Ana Ortega").waitFor();

  await row(page, "Log Out").click();
  await page.getByRole("tab", { name: "Home", selected: true }).waitFor();
  await openMore(page);
  await page.getByText("LOG IN", { exact: true }).waitFor();
});

test("cancelling the biometric check signs the guest out, and the next start doesn't ask again", async () => {
  const page = await openTabs();
  await signInAsMember(page);
  for (const choices of [["CANCEL"], []]) {
    await page.reload();
    for (const choice of choices) await press(page, choice);
    await openMore(page);
    await page.getByText("LOG IN", { exact: true }).waitFor();
  }
});

test("the browser's back button goes back inside the app", async () => {
  const page = await openTabs();
  await openMore(page);
  for (const [name, content] of [
    ["Mobile Pay", "Scan QR Code"],
    ["Settings", "Push Notifications"],
  ]) {
    await row(page, name).click();
    await page.getByText(content).waitFor();
    await page.goBack();
    await row(page, name).waitFor();
  }
});
