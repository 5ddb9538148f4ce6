import type { Frame, Page } from "playwright-core";

/** A card that the bank takes, and one that it refuses. */
export const goodCard = "4000003000001111";
export const refusedCard = "4000003000000402";

/** Who orders. The phone number has a place of its own for each way to hand the order over. */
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
