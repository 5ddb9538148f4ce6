import type { Frame, Page } from "playwright-core";

/** A card that the bank accepts, and one that it declines. */
export const goodCard = "4000003000001111";
export const refusedCard = "4000003000000402";

/** Fills in the contact, except the phone number. */
export async function enterContact(page: Page | Frame) {
  await page.getByLabel("First Name").fill("Kim");
  await page.getByLabel("Last Name").fill("Reyes");
  await page.getByLabel("Email").fill("kim@example.com");
}

export async function enterCard(page: Page | Frame, number = goodCard) {
  await page.getByLabel("Name on Card").fill("Kim Reyes");
  await page.getByLabel("Card Number").fill(number);
  await page.getByLabel("expiry month and year").fill("1235");
  await page.getByLabel("CVV").fill("737");
  await page.getByLabel("Billing Zip").fill("32801");
}
