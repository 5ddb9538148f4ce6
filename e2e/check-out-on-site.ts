import type { Page } from "playwright-core";
import { expect } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";
import { callFromSite } from "./open-site";

/** Adds soups to the guest's cart, and opens the cart. */
export async function openCart(page: Page, quantity = 2) {
  const productId = dishId("minestrone");
  const soups = { productId, skuId: `${productId}/bowl`, quantity };
  expect(await callFromSite(page, "POST", "/api/order/cart", soups)).toBe(200);
  await page.goto("/menu?opnSldr=true");
  await page.getByRole("button", { name: /^Checkout/ }).waitFor();
}

/** Adds soups to the guest's cart, and opens the checkout. */
export async function checkOut(page: Page, quantity?: number) {
  await openCart(page, quantity);
  await page.getByRole("button", { name: /^Checkout/ }).click();
  await page.getByText("No thanks, go to checkout").click();
  await page.getByRole("tab", { name: /Payment/ }).waitFor();
}

/** Places the order, and returns the request's body. */
export async function sentOrder(page: Page, label = "Place Order") {
  const sent = page.waitForRequest(/order\/submit/);
  await page.getByRole("button", { name: label, exact: true }).click();
  return (await sent).postDataJSON();
}

export const confirmed = (page: Page) =>
  page.getByText("We have sent a confirmation to kim@example.com").waitFor();
