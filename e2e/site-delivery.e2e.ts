import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { checkOut, confirmed, sentOrder } from "./check-out-on-site";
import { enterCard, enterContact, goodCard, refusedCard } from "./enter-details";
import { artefacts, press } from "./open-app";
import { openSite } from "./open-site";

const picture = (page: Page, name: string, width: number) =>
  page.screenshot({ path: `${artefacts}/site-delivery-${name}-${width}.png` });

const goOn = (page: Page) => press(page, "Continue");
const chooseCard = (page: Page) => page.getByRole("radio", { name: "Credit/Debit Card" }).click();

async function choose(page: Page, field: string, option: string) {
  await page.getByRole("button", { name: new RegExp(`^${field}`) }).click();
  await page.getByRole("radio", { name: option, exact: true }).click();
}

async function pickAddress(page: Page, field: string) {
  const address = "12 Main Street, Orlando";
  await page.getByLabel(field).fill(address);
  await page.getByRole("button", { name: address }).first().click();
}

test.each([
  [390, "PQ"],
  [1280, "DZ"],
] as const)("at %i, a guest of %s orders a delivery by courier", async (width, brand) => {
  // Without a delivery address, the quote's page redirects to the page that asks for one.
  const page = await openSite("/delivery/togo-delivery-show-quote", width, brand);
  await pickAddress(page, "Enter address*");
  await goOn(page);
  await page.getByText("Great news!").waitFor();
  await page.reload();
  await page.getByText(/\d+ Minutes/).waitFor();
  await picture(page, "quote", width);
  await goOn(page);
  await page.waitForURL("**/menu");
  await page.getByText("12 Main Street").waitFor();

  await checkOut(page);
  await page.getByRole("radio", { name: "Yes", exact: true }).last().click();
  await page.getByLabel("Driver Instructions").fill("The blue door");
  await press(page, "Proceed to payment");
  await page.getByText("Please enter all highlighted fields.").waitFor();
  await press(page, "OK");
  await page.getByLabel("Phone number").fill("4075550142");
  await picture(page, "details", width);
  await press(page, "Proceed to payment");

  await chooseCard(page);
  await enterContact(page);
  await enterCard(page, refusedCard);
  await press(page, "Place Order");
  await page.getByText("Delivery Time Update").waitFor();
  await press(page, "CONTINUE");
  await press(page, "Place Order");
  await page.getByText("Please try another payment option").waitFor();
  await press(page, "TRY AGAIN");
  await page.getByLabel("Card Number").fill(goodCard);
  await press(page, "Place Order");
  await press(page, "CONTINUE");
  expect(await sentOrder(page)).toMatchObject({
    driverInstructions: "The blue door",
    phoneNumber: "(407) 555-0142",
  });
  await confirmed(page);
});

test.each([
  [390, "DZ"],
  [1280, "PQ"],
] as const)("at %i, a guest of %s orders a catering delivery", async (width, brand) => {
  const page = await openSite("/delivery/restaurant-date-and-time", width, brand);
  await pickAddress(page, "Enter Street Address*");
  await choose(page, "Address type", "Business");
  await picture(page, "catering-address", width);
  await goOn(page);
  await choose(page, "Number of Guests", "12");
  await picture(page, "catering-details", width);
  await goOn(page);
  await page.waitForURL("**/menu");
  await page.getByText("Deliver to").waitFor();
  await page.getByRole("link", { name: "12 Main Street" }).click();
  await page.getByText("Provide your Delivery Address").waitFor();

  // Catering deliveries have a minimum amount.
  await checkOut(page, 20);
  await choose(page, "Specify your Occassion", "Birthday");
  await page.getByRole("switch", { name: "Is someone else receiving the order?" }).click();
  await page.getByLabel(/^Name of person/).fill("Leo Park");
  await page.getByLabel("Mobile number of the person").fill("4075550199");
  await page.getByLabel("Driver Instructions").fill("Through the garden");
  await picture(page, "catering-checkout", width);
  await press(page, "Proceed to payment");
  await chooseCard(page);
  await enterContact(page);
  await page.getByLabel("Phone number").fill("4075550142");

  await page.reload();
  await chooseCard(page);
  await enterCard(page);
  expect(await sentOrder(page)).toMatchObject({
    deliveryInstruction: "Through the garden",
    deliveryOccasion: "Birthday",
    phoneNumber: "(407) 555-0142",
    receiverName: "Leo Park",
    receiverPhoneNumber: "(407) 555-0199",
  });
  await confirmed(page);
});
