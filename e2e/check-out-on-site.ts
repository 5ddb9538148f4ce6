import type { Page } from "playwright-core";
import { expect } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { callFromSite } from "./open-site";

/** Puts soups into the cart of this browser's guest, and opens it. */
export async function openCart(page: Page, quantity = 2) {
  const productId = dishId("minestrone");
  const soups = { productId, skuId: `${productId}/bowl`, quantity };
  expect(await callFromSite(page, "POST", "/api/order/cart", soups)).toBe(200);
  await page.goto("/menu?opnSldr=true");
  await page.getByRole("button", { name: /^Checkout/ }).waitFor();
}

/** Goes on from there. */
export async function checkOut(page: Page, quantity?: number) {
  await openCart(page, quantity);
  await page.getByRole("button", { name: /^Checkout/ }).click();
  await page.getByText("No thanks, go to checkout").click();
  await page.getByRole("tab", { name: /Payment/ }).waitFor();
}

/** Presses the last button, and gives the order that goes out. */
export async function sentOrder(page: Page, label = "Place Order") {
  const sent = page.waitForRequest(/order\/submit/);
  await page.getByRole("button", { name: label, exact: true }).click();
  return (await sent).postDataJSON();
}

export const confirmed = (page: Page) =>
  page.getByText("We have sent a confirmation to kim@example.com").waitFor();
