import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { restaurantsOf } from "../sandbox/world/restaurants";
import { artefacts } from "./open-app";
import { openSite, widths } from "./open-site";

const picture = async (page: Page, name: string) => {
  await page.waitForLoadState("networkidle");
  const { width } = page.viewportSize() ?? {};
  await page.screenshot({ path: `${artefacts}/site-${name}-${width}.png` });
};

const control = (page: Page, role: "button" | "link", name: string | RegExp) =>
  page.getByRole(role, { name, exact: true });

/** Fills in a new guest's contact. Returns the phone number. */
async function fillIn(page: Page) {
  const number = `407${String(Date.now()).slice(-7)}`;
  await page.getByLabel("First Name*").fill("Leo");
  await page.getByLabel("Last Name*").fill("Park");
  await page.getByLabel("Phone Number*").fill(number);
  await page.getByLabel("Email*").fill(`leo${number}@example.com`);
  return number;
}

/**
 * Returns the links sent to a guest, without their host. Asks the sandbox from the page, because
 * only the browser resolves the brand's host.
 */
const linksTo = (page: Page, guest: string) =>
  page.evaluate(async (guest) => {
    const { mails } = await (await fetch("/sandbox")).json();
    const own = (mails as { to: string; link?: string }[]).filter(({ to }) =>
      to.replace(/[() -]/g, "").includes(guest),
    );
    return own.map(({ link = "" }) => link.replace(/^https?:\/\/[^/]+(\/[A-Z0-9]+)?/, ""));
  }, guest);

test.each(widths)("at %i, a guest joins the waitlist from the restaurant's page", async (width) => {
  const page = await openSite("/locations/fl/orlando/orlando-millenia/1001", width);
  await control(page, "button", "Join Waitlist").click();
  const join = control(page, "button", "JOIN WAITLIST");
  await page.getByRole("radio", { name: "2 guests" }).waitFor();
  await join.click();
  await page.getByText("This field is mandatory").first().waitFor();
  const number = await fillIn(page);
  await page.getByRole("radio", { name: "3 guests" }).click();
  await picture(page, "waitlist");
  // The form survives a reload: phones unload pages in the background.
  await page.reload();
  await page.getByRole("radio", { name: "3 guests", checked: true }).waitFor();
  await join.click();
  await page.getByText("Thank you for joining the waitlist.").waitFor();
  await picture(page, "waitlist-confirmation");

  await page.reload();
  await page.getByText("You’re on our waitlist!").waitFor();
  await control(page, "link", "Edit Waitlist").click();
  await page.getByRole("radio", { name: "4 guests" }).click();
  await picture(page, "waitlist-edit");
  await control(page, "button", "UPDATE").click();
  await page.getByText("Party Size: 4").waitFor();

  const { latitude, longitude } = restaurantsOf("PQ")[0].place;
  await page.context().grantPermissions(["geolocation"]);
  await page.context().setGeolocation({ latitude, longitude });
  const [link] = await linksTo(page, number);
  await page.goto(link);
  await page.getByText("Thank you for checking in").waitFor();
  await picture(page, "check-in");
  await control(page, "button", "Leave the line").click();
  await control(page, "button", "Continue").click();
  await page.getByText("You have been successfully removed from the waitlist.").waitFor();
  expect(new URL(page.url()).pathname).toBe("/locations/fl/orlando/orlando-millenia/1001");
});

test.each(widths)("at %i, a guest reserves a table, changes and cancels it", async (width) => {
  const page = await openSite("/locations/fl/kissimmee/kissimmee-west/1002", width);
  await control(page, "button", "Reserve Now").click();
  await page.getByText("Kissimmee West").waitFor();
  const time = page.getByRole("radio", { checked: true, name: "6:30 PM" });
  await time.waitFor();
  const number = await fillIn(page);
  await picture(page, "reservations");
  // The form survives a reload: phones unload pages in the background.
  await page.reload();
  await time.waitFor();
  await control(page, "button", "RESERVE").click();
  await page.getByText("Thank you Leo! Your reservation has been confirmed").waitFor();
  await picture(page, "reservation-confirmation");

  await page.reload();
  await control(page, "button", "Edit Reservation").click();
  await control(page, "button", "CONTINUE").click();
  await time.waitFor();
  await page.getByRole("button", { name: /^Party Size/ }).click();
  await page.getByRole("radio", { name: "4 guests" }).click();
  await time.waitFor();
  await control(page, "button", "UPDATE RESERVATION").click();
  await page.getByText("4 Guests").waitFor();

  const links = await linksTo(page, `leo${number}`);
  await page.goto(links.find((link) => link.includes("action=cancel")) ?? "");
  await control(page, "button", "YES").click();
  await page.getByText("Reservation Cancelled Successfully").waitFor();
  await control(page, "button", "OK").click();
  await page.waitForURL(({ search }) => search === "");
  await page.getByText("2 Guests").waitFor();
});

test("back from a reservation's confirmation opens a new form, and forward the confirmation", async () => {
  const page = await openSite("/reservations", 390, "DZ");
  await control(page, "button", "SELECT Atlanta Buckhead").click();
  await page.getByRole("radio", { checked: true, name: "6:30 PM" }).waitFor();
  await fillIn(page);
  const requests = page.getByRole("switch", { name: "Any Special Requests?" });
  await requests.click();
  await page.getByRole("textbox", { name: "Any Special Requests?" }).fill("By the window");
  await control(page, "button", "RESERVE").click();
  const confirmation = page.getByText("Thank you Leo! Your reservation has been confirmed");
  await confirmation.waitFor();
  await page.goBack();
  await requests.waitFor();
  expect(await requests.isChecked()).toBe(false);
  await page.goForward();
  await confirmation.waitFor();

  await page.goto("/reservations");
  await page.getByText("Atlanta Buckhead").waitFor();
});

test.each(widths.flatMap((width) => ["PQ", "DZ", "QN"].map((brand) => [brand, width] as const)))(
  "%s shows a restaurant at %i",
  async (brand, width) => {
    const page = await openSite("/locations/location-search", width, brand);
    const path = await page.evaluate(async () => {
      const { restaurants } = await (await fetch("/api/restaurants")).json();
      return `/locations/fl/orlando/x/${restaurants[0].restaurantNumber}`;
    });
    await page.goto(path);
    await page.getByText("Amenities", { exact: true }).waitFor();
    await picture(page, `restaurant-${brand}`);
  },
);

test("the tabs of reservations are directly below the header and its banner", async () => {
  const page = await openSite("/reservations", 390, "DZ");
  await page.locator("[role=tablist]").waitFor();
  const gap = () =>
    page.evaluate(() => {
      const edge = (name: string) => document.querySelector(name)?.getBoundingClientRect();
      return Math.round((edge("[role=tablist]")?.top ?? 0) - (edge("header")?.bottom ?? 0));
    });
  await expect.poll(gap).toBe(0);
});
