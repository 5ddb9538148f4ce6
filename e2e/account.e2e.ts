import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { chooseTomorrow } from "./choose-tomorrow";
import { artefacts, createAccount, openAsReturningGuest, press, signIn } from "./open-app";
import { sandboxCart } from "./sandbox-order";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true });
const picture = (page: Page, name: string) =>
  page.screenshot({ path: `${artefacts}/account-${name}.png` });

async function save(page: Page, done: string) {
  await press(page, "SAVE");
  await button(page, "Confirm").dblclick();
  await page.getByText(done).waitFor();
  await picture(page, done.toLowerCase().replaceAll(" ", "-"));
  await press(page, "GOT IT");
}

async function addGiftCard(page: Page, number: string) {
  await press(page, "Add New Gift Card");
  await page.getByLabel("enter gift card number").fill(number);
  await page.getByLabel("Enter gift card pin").fill("1234");
  await press(page, "ADD CARD");
  await press(page, "I’m not a robot");
  await page.getByText(number.slice(-4), { exact: true }).waitFor();
}

async function addCard(page: Page) {
  await press(page, "Add New Credit/Debit Card");
  await page.getByLabel("Name on Card").fill("Kim Reyes");
  await page.getByLabel("Card Number").fill("5500000040001111");
  await page.getByLabel("expiry month and year").fill("1235");
  await page.getByLabel("CVC").fill("737");
  await page.getByLabel("Address Line 1").fill("120 Lake Avenue");
  await page.getByLabel("Billing Zip").fill("32801");
  await page.getByRole("checkbox", { name: "save card checkbox" }).click();
  await picture(page, "new-card");
  await button(page, "ADD").dblclick();
  await page.getByText("1111", { exact: true }).waitFor();
}

test("a new guest completes the account, changes the profile, and adds and deletes cards", async () => {
  const page = await openAsReturningGuest();
  await createAccount(page);
  await page.getByText("All Set!").waitFor();
  await button(page, /^Date of Birth/).click();
  await button(page, "Previous").click();
  await picture(page, "birthday");
  await page.getByRole("dialog").getByText("15", { exact: true }).click();
  await press(page, "SAVE");
  await button(page, "Select Preferred Location").click();
  await button(page, /^select/i)
    .first()
    .click();
  await button(page, "Change Preferred Location").waitFor();
  await picture(page, "welcome");
  await button(page, "SUBMIT").dblclick();

  await page.getByText("Kim Reyes").click();
  await button(page, /^Preferred Location/).waitFor();
  await picture(page, "menu");
  await button(page, "Edit your profile").click();
  await page.getByText("Birthday").waitFor();
  await picture(page, "profile");
  await button(page, /^First Name/).click();
  await page.getByLabel("New First Name").fill("Kimberly");
  await save(page, "First Name Changed");
  await button(page, /^Mobile Number/).click();
  await page.getByLabel("New Mobile Number").pressSequentially("4075550177");
  await save(page, "Mobile Number Changed");
  await button(page, "First Name, Kimberly").waitFor();
  await button(page, "Mobile Number, (***) ***-0177").waitFor();
  await button(page, "back").click();

  await button(page, /^Payment and Gift Card Options/).click();
  await addGiftCard(page, "6006491000000050");
  await addCard(page);
  await picture(page, "cards");

  await page.getByText("0050", { exact: true }).click();
  await page.getByText("Available Balance").last().waitFor();
  await picture(page, "gift-card");
  await press(page, "DELETE");
  await press(page, "Delete");
  await page.getByText("You have no saved gift cards.").waitFor();
  await page.getByText("1111", { exact: true }).click();
  await page.getByText("UPDATE").waitFor();
  await picture(page, "card");
  await press(page, "DELETE");
  await press(page, "Confirm");
  await page.getByText("You have no saved credit/debit cards.").waitFor();
  await picture(page, "no-cards");
});

test("a guest reorders a past order", async () => {
  const page = await openAsReturningGuest();
  await signIn(page);
  await page.getByText("Ana Ortega").click();
  await button(page, /^Order History/).click();
  await button(page, /Caesar Salad/).click();
  await page.getByText("Your Order", { exact: true }).waitFor();
  await picture(page, "order");
  await press(page, "Reorder");
  // Wait until the menu's reorder tab is in its place.
  const heading = page.getByText("YOUR PREVIOUS ORDERS");
  await expect.poll(async () => (await heading.boundingBox())?.x).toBe(16);
  await button(page, /^Add all dishes/)
    .last()
    .click();
  await chooseTomorrow(page);
  await press(page, "Confirm");
  await page.getByText("Item(s) added to cart").waitFor();
  await picture(page, "reorder");
  expect((await sandboxCart(page)).lines).toEqual(["1 Caesar Salad", "1 Grilled Salmon"]);
});
