import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts } from "./open-app";
import { openSite, widths } from "./open-site";

type Brand = "PQ" | "DZ" | "QN";

const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" }).click();
const fill = (page: Page, name: string, text: string) =>
  page.getByRole("textbox", { name, exact: true }).fill(text);

/** Dialogs come in gently. */
const stands = (page: Page) =>
  page.waitForFunction(() => {
    let node = document.querySelector("[role=dialog]");
    while (node && getComputedStyle(node).opacity === "1") node = node.parentElement;
    return !node;
  });

/** Goes to the request as guests do who are new to the site: they read, and choose a restaurant. */
async function openRequest(width: number, brand: Brand) {
  const page = await openSite("/private-dining/home", width, brand);
  const picture = (name: string) =>
    page.screenshot({ path: `${artefacts}/private-dining-${name}-${brand}-${width}.png` });
  await press(page, "Select A Location");
  await page.getByRole("button", { name: "SELECT Atlanta Buckhead" }).waitFor();
  await stands(page);
  await picture("restaurants");
  await press(page, "SELECT Atlanta Buckhead");
  await page.getByText("Your evening, your room").waitFor();
  await page.getByRole("progressbar").waitFor({ state: "detached" });
  await picture("home");
  await page.getByRole("link", { name: "Make A Request" }).click();
  await page.getByRole("button", { name: "CHANGE" }).waitFor();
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
  await page.getByText("Thank you, Mia.").waitFor();
  await picture("confirmation");
  await page.goBack();
  await begins(page, "Event Details");
  await page.getByRole("button", { name: /^Date you wish to dine.*mm.dd.yyyy/ }).waitFor();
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

test("texts of the services lead on and do what the brands' script says, but run nothing else", async () => {
  const page = await openSite("/private-dining/home", 390, "A38");
  const html = `<h2>Rooms</h2><img src="x" onerror="ran = 1"><script>ran = 1</script>
    <a href="javascript:ran = 1">Try</a> <a href="/private-dining/gallery">See</a>`;
  await page.route("**/private-dining/content?*", (route) =>
    route.fulfill({ json: { contentIds: { privatediningHomeContent: html } } }),
  );
  await press(page, "Select A Location");
  await press(page, "SELECT Atlanta Buckhead");
  await page.getByText("Try").click();
  await page.unroute("**/private-dining/content?*");
  await page.getByRole("link", { name: "See" }).click();
  await page.waitForURL("**/group-dining/gallery");
  await press(page, "More pictures");
  await expect.poll(() => page.getByAltText("One of our evenings").count()).toBe(4);
  expect(await page.evaluate(() => "ran" in globalThis)).toBe(false);
  await page.getByRole("button", { name: "Pages, Gallery" }).click();
  await page.getByRole("link", { name: "Sample Menus" }).click();
  await page.getByRole("link", { name: "View Lunch" }).waitFor();
});

test("nobody is thanked for a request that wasn't sent", async () => {
  const page = await openSite("/private-dining/confirmation", 1280);
  await page.waitForURL("**/private-dining/home");
  await page.getByText("No Location Selected").waitFor();
});
