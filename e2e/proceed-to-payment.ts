import type { Page } from "playwright-core";
import { press } from "./open-app";

/** Opens the cart and goes through the checkout's first page to the payment, for a pickup order. */
export async function proceedToPayment(page: Page) {
  await press(page, "View Cart");
  await page.getByRole("button", { name: /^Checkout/ }).click();
  await page.getByText("No thanks, go to checkout").click();
  await press(page, "increase Number of Guests");
  await page.getByRole("radio", { name: "No" }).last().click();
  await page.getByRole("radio", { name: "In the restaurant" }).click();
  await press(page, "Proceed to payment");
}
