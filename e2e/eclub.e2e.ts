/*
 * Runs guests through joining and leaving the eClub, at each width and in three brands. Joining
 * goes from an empty form with its errors to a filled one and the confirmation; leaving needs only
 * a valid email address. A last test checks where Cancel leads, which depends on the history of
 * the page.
 */
import { expect, test } from "vitest";
import { artefacts } from "./open-app";
import { openSite, widths } from "./open-site";

/**
 * Pairs each width with each brand, so two widths would give six cases. `as const` keeps each pair
 * a tuple, so that the width stays a number and the brand a string.
 */
const cases = widths.flatMap((width) => ["PQ", "DZ", "QN"].map((brand) => [width, brand] as const));

test.each(cases)("at %i, guests of %s join the eClub", async (width, brand) => {
  const page = await openSite("/customer-service/join-eclub", width, brand);
  const press = (name: string | RegExp) => page.getByRole("button", { name }).click();
  const picture = (step: string) =>
    page.screenshot({ path: `${artefacts}/eclub-${step}-${brand}-${width}.png` });
  await page.getByLabel("First Name*").waitFor();
  await picture("form");
  await press(/^sign up$/i);
  // `nth` counts from 0, so this waits for a fourth message: at least four empty fields must
  // complain.
  await page.getByText("This field is mandatory").nth(3).waitFor();
  // `and` needs both conditions on the same element: the focus must have moved to the first name.
  await page.locator(":focus").and(page.getByLabel("First Name*")).waitFor();

  await page.getByLabel("First Name*").fill("Jo%");
  await page.getByLabel("Last Name*").fill("Hill");
  await page.getByLabel("Email*").fill(`jo.${width}@example.com`);
  await page.getByLabel("Zip Code*").fill("32839-12");
  await page.getByLabel("Zip Code*").fill("32839");
  await press("Date Of Birth");
  // Enter picks the day that has the focus in the calendar. The button's name then includes the
  // date, which the next pattern relies on. That press opens the calendar again, and Escape closes
  // it.
  await page.keyboard.press("Enter");
  await press(/^Date Of Birth, \d\d\/\d\d\/\d{4}$/);
  await page.keyboard.press("Escape");
  await press("Select Preferred Location");
  await press(/^SELECT Orlando/);
  await page.getByRole("button", { name: "Change Preferred Location" }).waitFor();
  await page.getByRole("checkbox").first().check();
  await picture("filled");

  await page.getByRole("button", { name: /^sign up$/i }).dblclick();
  await page.getByRole("heading", { name: "It’s official!" }).waitFor();
  await picture("confirmation");
  // If the double click had signed the guest up twice, the second attempt could have met the
  // subscription made by the first.
  expect(await page.getByText("You are already subscribed").count()).toBe(0);
});

test.each(cases)("at %i, guests of %s leave the eClub", async (width, brand) => {
  const page = await openSite("/customer-service/unsubscribe", width, brand);
  await page.getByLabel("Email*").fill("jo");
  await page.getByRole("button", { name: "Submit Email" }).click();
  await page.getByText("Valid email required").waitFor();
  await page.getByLabel("Email*").fill("jo@example.com");
  await page.keyboard.press("Enter");
  await page.getByText(/The email you entered will be removed/).waitFor();
  await page.screenshot({ path: `${artefacts}/eclub-left-${brand}-${width}.png` });
  expect(await page.getByLabel("Email*").count()).toBe(0);
});

test("Cancel on the eClub form returns to the previous page, or home", async () => {
  const page = await openSite("/customer-service/join-eclub", 390);
  const giveUp = async () => {
    await page.getByRole("button", { name: "Cancel" }).click();
    await page.waitForURL("**/home");
  };
  // Opened by its address, the form has no previous page.
  await giveUp();
  await page.getByRole("link", { name: "Join Our eClub" }).click();
  await giveUp();
  // Going forward works only if Cancel went back in the history. Had it opened home as a new page,
  // there would be nothing ahead.
  await page.goForward();
  await page.waitForURL("**/join-eclub");
});
