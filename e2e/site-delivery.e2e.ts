import type { Page } from "playwright-core";
import { test } from "vitest";
import { artefacts } from "./open-app";
import { openSite, widths } from "./open-site";

const picture = (page: Page, name: string, width: number) =>
  page.screenshot({ path: `${artefacts}/site-delivery-${name}-${width}.png` });

const goOn = (page: Page) => page.getByRole("button", { name: "Continue", exact: true }).click();

async function choose(page: Page, field: string, option: string) {
  await page.getByRole("button", { name: new RegExp(`^${field}`) }).click();
  await page.getByRole("radio", { name: option, exact: true }).click();
}

async function pickAddress(page: Page, field: string) {
  const address = "12 Main Street, Orlando";
  await page.getByLabel(field).fill(address);
  await page.getByRole("button", { name: address }).first().click();
}

test.each(widths)("at %i a guest has an order brought by a courier", async (width) => {
  // Opened alone, the later page leads to the first.
  const page = await openSite("/delivery/togo-delivery-show-quote", width);
  await pickAddress(page, "Enter address*");
  await goOn(page);
  await page.getByText("Great news!").waitFor();
  await page.reload();
  await page.getByText(/\d+ Minutes/).waitFor();
  await picture(page, "quote", width);
  await goOn(page);
  await page.waitForURL("**/menu");
  await page.getByText("12 Main Street").waitFor();
});

test.each(widths)("at %i a guest has a catering delivered", async (width) => {
  const page = await openSite("/delivery/restaurant-date-and-time", width);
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
});
