/*
 * Follows guests through the help pages: one writes to a restaurant, the other looks up the
 * receipt of a visit. Both first submit an empty form to see its errors, then fill it in, reach
 * the result and reload to see that the result isn't kept. `chooseRestaurant` serves both forms,
 * and `picture` records each stage at the current width.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts } from "./open-app";
import { openSite, widths } from "./open-site";

async function picture(page: Page, name: string) {
  await page.waitForLoadState("networkidle");
  // A picture of the full page shows the sticky header at the scroll position.
  await page.evaluate(() => scrollTo(0, 0));
  // Taken from the page, so callers needn't pass the width that tells the files apart.
  const width = page.viewportSize()?.width;
  await page.screenshot({ path: `${artefacts}/site-${name}-${width}.png`, fullPage: true });
}

async function chooseRestaurant(page: Page, name: string) {
  await page.getByRole("button", { name: "Select Location" }).click();
  await page.getByRole("button", { name: `SELECT ${name}` }).click();
  const change = page.getByRole("button", { name: "Change Location" });
  // The button must exist and have the focus. This shows that the picker is done and has handed
  // the focus back, so the next step doesn't type into a page that is still changing.
  await change.and(page.locator(":focus")).waitFor();
}

test.each(widths)("a guest writes to a restaurant at %i", async (width) => {
  const page = await openSite("/help", width, "DZ");
  await page.getByRole("heading", { name: "How can we help you?" }).waitFor();
  await picture(page, "help");
  await page.getByRole("link", { name: "Contact Us" }).click();
  await page.getByRole("button", { name: "Submit" }).click();
  await page.getByText("Please select feedback type").waitFor();
  await picture(page, "contact-errors");

  await page.getByLabel("First Name").fill("Mia");
  await page.getByLabel("Last Name").fill("Marsh");
  await page.getByLabel("Email").fill("mia@example.com");
  await page.getByLabel("Phone").fill("4075550199");
  await page.getByRole("button", { name: "Dine In Visit" }).click();
  await chooseRestaurant(page, "Orlando");
  await page.getByLabel("Type your message here..").fill("The soup was lovely.");
  await picture(page, "contact");

  // The form keeps its data while the FAQs are open.
  await page.getByRole("link", { name: "VIEW FAQs" }).click();
  await page.getByRole("button", { name: "Can I pay at the restaurant?" }).click();
  await page.getByText("Yes, for pickup orders.").waitFor();
  await picture(page, "faqs");
  await page.goBack();
  // The input was made before the visit to the FAQs, so an empty field here means that the form
  // was built anew.
  expect(await page.getByLabel("First Name").inputValue()).toBe("Mia");
  await page.getByRole("button", { name: "Submit" }).click();
  await page.getByRole("heading", { name: "Thank you!" }).waitFor();
  await picture(page, "contact-confirmation");
  // A reload drops the confirmation and shows the form again, so the message can't be mistaken for
  // one that is still to be sent.
  await page.reload();
  await page.getByRole("button", { name: "Submit" }).waitFor();
});

test.each(widths)("a guest finds the receipt of a visit at %i", async (width) => {
  const page = await openSite("/receipt", width, "QN");
  await page.getByRole("button", { name: "SUBMIT" }).click();
  await page.getByText("Please select restaurant location").waitFor();
  await picture(page, "receipt-errors");

  await chooseRestaurant(page, "Orlando");
  await page.getByRole("button", { name: "Date of Order" }).click();
  // Enter picks the day that has the focus in the calendar, so the test needs no fixed date.
  await page.keyboard.press("Enter");
  await page.getByRole("button", { name: "Payment Method" }).click();
  await page.getByRole("radio", { name: "Credit/Debit Card" }).click();
  await page.getByLabel("Last 4 digits of Credit/Debit Card").fill("1111");
  await page.getByLabel("Receipt Total").fill("87.45");
  await picture(page, "receipt-form");

  // The robot check comes up after each submission, so both attempts have to pass it.
  const lookUp = async () => {
    await page.getByRole("button", { name: "SUBMIT" }).click();
    await page.getByRole("checkbox", { name: "I’m not a robot" }).click();
  };
  // The total of 87.45 is one cent too low, so nothing is found. With 87.46 and the same
  // restaurant, date and card digits, the receipt appears: the total must match exactly.
  await lookUp();
  await page.getByText("Unable To Find Receipt").waitFor();
  await page.keyboard.press("Escape");
  await page.getByLabel("Receipt Total").fill("87.46");
  await lookUp();
  await page.getByRole("heading", { name: "RECEIPT - DINE IN" }).waitFor();
  await page.getByText("(1111) Credit Card").waitFor();
  await picture(page, "receipt");

  // The receipt is gone after a reload, and the guest is offered a new lookup.
  await page.reload();
  await page.getByRole("link", { name: "RECEIPT LOOKUP" }).waitFor();
});
