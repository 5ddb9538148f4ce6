import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts } from "./open-app";
import { holdCode, openSite, widths } from "./open-site";

const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" }).click();
const fill = (page: Page, name: string, text: string) =>
  page.getByRole("textbox", { name, exact: true }).fill(text);

/** Waits until the dialog is opaque. */
const waitForDialog = (page: Page) =>
  page.waitForFunction(() => {
    let node = document.querySelector("[role=dialog]");
    while (node && getComputedStyle(node).opacity === "1") node = node.parentElement;
    return !node;
  });

type Size = { width: number; height: number };

const nextPaint = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** Resizes the window, and waits for the new layout: clicks before it may be lost. */
async function resize(page: Page, size: Size) {
  await page.setViewportSize(size);
  await page.evaluate(nextPaint);
  await page.evaluate(nextPaint);
}

/** Takes pictures at all widths, so that each brand's test runs at one width only. */
async function takePictures(page: Page, brand: string, name: string) {
  const own = page.viewportSize() ?? { width: 0, height: 0 };
  for (const width of widths) {
    await resize(page, { width, height: own.height });
    await page.waitForFunction(() => [...document.images].every(({ complete }) => complete));
    await page.screenshot({ path: `${artefacts}/private-dining-${name}-${brand}-${width}.png` });
  }
  await resize(page, own);
}

/** Opens a page of private dining for a new guest, and chooses a restaurant. */
async function openHome(width: number, brand: string, path = "/private-dining/home") {
  const page = await openSite(path, width, brand);
  const picture = (name: string) => takePictures(page, brand, name);
  await press(page, "Select A Location");
  await page.getByRole("button", { name: "SELECT Atlanta Buckhead" }).waitFor();
  await waitForDialog(page);
  await picture("restaurants");
  await press(page, "SELECT Atlanta Buckhead");
  await page.getByText("Your evening, your room").waitFor();
  await page.getByRole("progressbar").waitFor({ state: "detached" });
  await picture("home");
  return { page, picture };
}

async function askForDinner(page: Page) {
  await page.getByRole("link", { name: "Make A Request" }).click();
  await page.getByRole("tab", { name: "Event Details" }).waitFor();
}

/** Waits until the form shows this step, and the page is scrolled to the top. */
async function waitForStep(page: Page, step: string) {
  await page.getByRole("tab", { name: step, selected: true }).waitFor();
  await page.waitForFunction(() => scrollY === 0);
}

async function fillInEvent(page: Page) {
  await press(page, /^Date you wish to dine/);
  await press(page, "Next");
  await page
    .getByRole("dialog")
    .getByRole("button", { name: /day, \w+ 18, / })
    .click();
  await press(page, "CONFIRM");
  await press(page, /^Time you wish to dine/);
  if (Number(page.viewportSize()?.width) < 768) await press(page, "CONFIRM");
  else await page.getByRole("radio", { name: "5:30 PM" }).click();
  await fill(page, "Number of guests in your party", "35");
  await press(page, /^Purpose for private dining event/);
  await page.getByRole("radio", { name: "Birthday" }).click();
  await page.getByText("Rehearsal dinner").waitFor({ state: "detached" });
}

async function fillInContact(page: Page) {
  await waitForStep(page, "Contact Details");
  await fill(page, "First Name", "Mia");
  await fill(page, "Last Name", "Marsh");
  await fill(page, "Phone", "4075550199");
  await fill(page, "Email", "mia@example.com");
}

/** Opens the other pages by their tabs, which only wide windows show. */
async function lookAround(page: Page, picture: (name: string) => Promise<void>) {
  const own = page.viewportSize() ?? { width: 0, height: 0 };
  await resize(page, { ...own, width: widths[1] });
  const tabs = page.getByRole("navigation", { name: "Private dining" }).getByRole("link");
  for (const tab of (await tabs.all()).slice(1)) {
    await tab.click();
    await expect.poll(() => tab.getAttribute("aria-current")).toBe("page");
    await page.getByRole("progressbar").waitFor({ state: "detached" });
    await picture(new URL(page.url()).pathname.replace(/.*\//, ""));
  }
  await resize(page, own);
}

test("at 390, a double click sends one private dining request, and the form is empty afterwards", async () => {
  const { page, picture } = await openHome(390, "PQ");
  await lookAround(page, picture);
  await askForDinner(page);
  const requests: unknown[] = [];
  page.on("request", (request) => {
    if (/\/dining\/private-dining\b(?!\/)/.test(request.url()))
      requests.push(request.postDataJSON());
  });

  await press(page, "CONTINUE");
  await page.getByText("Please select date of visit.").waitFor();
  await fillInEvent(page);
  await picture("event");
  await press(page, "CONTINUE");
  await fillInContact(page);
  await fill(page, "Email", "mia");
  await press(page, "CONTINUE");
  await page.getByText("Please enter a valid email").waitFor();
  await picture("contact");
  await fill(page, "Email", "mia@example.com");
  await page.reload();
  await press(page, "CONTINUE");
  await waitForStep(page, "Review Details");
  await page.getByText("35 Guests").waitFor();
  await picture("review");

  await page.getByText("Should you need immediate assistance").scrollIntoViewIfNeeded();
  await page.getByRole("button", { name: "SUBMIT" }).dblclick();
  await page.getByText("Thank you, Mia.").waitFor();
  await picture("confirmation");
  await page.goBack();
  await page.getByRole("button", { name: /^Date you wish to dine.*mm.dd.yyyy/ }).waitFor();
  await waitForStep(page, "Event Details");
  expect(requests).toEqual([
    expect.objectContaining({
      partySize: 35,
      purpose: "Birthday",
      restaurantNum: expect.anything(),
    }),
  ]);
});

test("a new guest's list of restaurants doesn't move when the stores have loaded", async () => {
  const page = await openSite("/home", 390);
  const release = await holdCode(page, "**/assets/stores-*");
  await page.goto("/private-dining/make-a-request", { waitUntil: "commit" });
  const state = page.getByRole("heading", { name: "New York" });
  await state.waitFor();
  await page.evaluate(() => document.fonts.ready.then(() => {}));
  const before = await state.boundingBox();
  release();
  await page.getByRole("button", { name: "SELECT Atlanta Buckhead" }).waitFor();
  await waitForDialog(page);
  expect(await state.boundingBox()).toEqual(before);
  await press(page, "SELECT Atlanta Buckhead");
  await page.getByRole("tab", { name: "Event Details" }).waitFor();
});

test("at 1280, no confirmation shows before a request is sent, and a cancelled form keeps its data", async () => {
  const { page, picture } = await openHome(1280, "DZ", "/private-dining/confirmation");
  await lookAround(page, picture);
  await askForDinner(page);
  await fillInEvent(page);
  await picture("event");
  await press(page, "CONTINUE");
  await waitForStep(page, "Contact Details");
  await page.goBack();
  await page.getByRole("tab", { name: "Event Details", selected: true }).waitFor();
  await page.goForward();
  await page.getByRole("tab", { name: "Contact Details", selected: true }).waitFor();
  await press(page, "CANCEL");
  await press(page, "YES");
  await page.waitForURL("**/private-dining/home");
  await askForDinner(page);
  await fillInContact(page);
  await picture("contact");
  await press(page, "CONTINUE");
  await page.getByText("35 Guests").waitFor();
  await picture("review");
  await press(page, "SUBMIT");
  await page.getByText("Thank you, Mia.").waitFor();
  await picture("confirmation");
});

test("brand QN accepts an international phone number", async () => {
  const { page, picture } = await openHome(390, "QN");
  await lookAround(page, picture);
  await askForDinner(page);
  await fillInEvent(page);
  await picture("event");
  await press(page, "CONTINUE");
  await fillInContact(page);
  await press(page, /^Country of the phone number/);
  await page.getByRole("radio", { name: "International" }).click();
  await page.getByText("International", { exact: true }).waitFor({ state: "detached" });
  await fill(page, "Phone", "+44 20 7946 0000");
  await picture("contact");
  await press(page, "CONTINUE");
  await page.getByText("442079460000").waitFor();
  await picture("review");
  await press(page, "SUBMIT");
  await page.getByText("Thank you, Mia.").waitFor();
  await picture("confirmation");
});

test("links and buttons in the services' HTML work, but its scripts don't run", async () => {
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
  await expect.poll(() => page.getByAltText("One of our evenings").count()).toBe(3);
  expect(await page.evaluate(() => "ran" in globalThis)).toBe(false);
  await page.getByRole("button", { name: "Pages, Gallery" }).click();
  await page.getByRole("link", { name: "Sample Menus" }).click();
  await page.getByRole("link", { name: "View Lunch" }).waitFor();
});
