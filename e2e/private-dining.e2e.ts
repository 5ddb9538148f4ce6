import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts } from "./open-app";
import { openSite, widths } from "./open-site";

/** Of each brand, a restaurant with private rooms. */
const restaurants = { PQ: 1002, DZ: 2002, QN: 5001 };
type Brand = keyof typeof restaurants;

const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" }).click();
const fill = (page: Page, name: string, text: string) =>
  page.getByRole("textbox", { name, exact: true }).fill(text);

/** Opens the request of a guest whose order is at a restaurant. */
async function openRequest(width: number, brand: Brand) {
  const page = await openSite("/home", width, brand);
  await page.getByRole("link", { name: "/help", exact: true }).waitFor();
  await page.evaluate(async (restaurantNum) => {
    const headers = { "content-type": "application/json" };
    const body = JSON.stringify({ restaurantNum });
    await fetch("/api/order/location", { method: "PUT", headers, body });
  }, restaurants[brand]);
  await page.goto("/private-dining/make-a-request");
  await page.getByRole("button", { name: "CHANGE" }).waitFor();
  const picture = (name: string) =>
    page.screenshot({ path: `${artefacts}/private-dining-${name}-${brand}-${width}.png` });
  return { page, picture };
}

/** Each step begins at the top of the page. */
async function begins(page: Page, step: string) {
  await page.getByRole("tab", { name: step, selected: true }).waitFor();
  await page.waitForFunction(() => scrollY === 0);
}

async function fillInEvent(page: Page, width: number) {
  await press(page, /^Date you wish to dine/);
  await press(page, "Next");
  await page
    .getByRole("dialog")
    .getByRole("button", { name: /day, \w+ 18, / })
    .click();
  await press(page, "CONFIRM");
  await press(page, /^Time you wish to dine/);
  if (width < 768) await press(page, "CONFIRM");
  else await page.getByRole("radio", { name: "5:30 PM" }).click();
  await fill(page, "Number of guests in your party", "35");
  await press(page, /^Purpose for private dining event/);
  await page.getByRole("radio", { name: "Birthday" }).click();
  await page.getByText("Rehearsal dinner").waitFor({ state: "detached" });
}

test.each(
  widths.flatMap((width) => (["PQ", "DZ", "QN"] as const).map((brand) => [width, brand] as const)),
)("at %i, a guest of %s asks for a private dinner", async (width, brand) => {
  const { page, picture } = await openRequest(width, brand);
  const requests: unknown[] = [];
  page.on("request", (request) => {
    if (/\/dining\/private-dining\b(?!\/)/.test(request.url()))
      requests.push(request.postDataJSON());
  });

  await press(page, "CONTINUE");
  await page.getByText("Please select date of visit.").waitFor();
  await fillInEvent(page, width);
  await picture("event");
  await press(page, "CONTINUE");
  await begins(page, "Contact Details");
  await fill(page, "First Name", "Mia");
  await fill(page, "Last Name", "Marsh");
  await fill(page, "Phone", "4075550199");
  await picture("contact");
  await press(page, "CONTINUE");
  await page.getByText("Please enter a valid email").waitFor();
  await fill(page, "Email", "mia@example.com");
  await press(page, "CONTINUE");
  await begins(page, "Review Details");
  await page.getByText("35 Guests").waitFor();
  await picture("review");

  await page.getByRole("button", { name: "SUBMIT" }).dblclick();
  await page.waitForURL("**/private-dining/confirmation");
  expect(requests).toEqual([
    expect.objectContaining({
      partySize: 35,
      purpose: "Birthday",
      restaurantNum: expect.anything(),
    }),
  ]);
});

test("a guest who gives a request up finds it again as it was", async () => {
  const { page } = await openRequest(390, "PQ");
  await fillInEvent(page, 390);
  await press(page, "CONTINUE");
  await begins(page, "Contact Details");
  await press(page, "CANCEL");
  await press(page, "YES");
  await page.waitForURL("**/private-dining/home");
  await page.goBack();
  await page.getByRole("tab", { name: "Contact Details", selected: true }).waitFor();
  await page.getByRole("tab", { name: "Event Details" }).click();
  await expect.poll(() => page.getByLabel("Number of guests").inputValue()).toBe("35");
});
