import type { Page } from "playwright-core";
import { expect, test, vi } from "vitest";
import { artefacts, openAsReturningGuest } from "./open-app";

const picture = async (page: Page, name: string) => {
  await page.waitForLoadState("networkidle");
  await page.screenshot({ path: `${artefacts}/reservations-${name}.png` });
};

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });

/** Returns the date of the next Christmas Day, on which all restaurants are closed. */
function nextChristmas() {
  const today = new Date();
  const isOver = today >= new Date(today.getFullYear(), 11, 25);
  return `12/25/${today.getFullYear() + (isOver ? 1 : 0)}`;
}

/** Returns a function that finds the latest link mailed to an address, by the mail's subject. */
async function mailedLinks(page: Page, address: string) {
  const response = await page.request.get("/sandbox");
  const { mails } = (await response.json()) as {
    mails: { to: string; subject: string; link?: string }[];
  };
  const own = mails.filter(({ to }) => to === address).reverse();
  return (subject: RegExp) => `${own.find((mail) => subject.test(mail.subject))?.link}&brand=A38`;
}

test("a reservation for a closed day moves to the next, and can be changed and cancelled", async () => {
  const email = `mia${Date.now()}@example.com`;
  const page = await openAsReturningGuest(
    "A38",
    `/reservations?reservationDate=${nextChristmas()}`,
  );
  await button(page, "Date Dec 26").waitFor();
  await page.getByRole("radio", { checked: true, name: "6:30 PM" }).waitFor();
  await button(page, "RESERVE").click();
  await page.getByText("This field is mandatory").first().waitFor();
  await page.getByLabel("First Name*").fill("Mia");
  await page.getByLabel("Last Name*").fill("Marsh");
  await page.getByLabel("Phone Number*").fill("4075550199");
  await page.getByLabel("Email*").fill(email);
  await picture(page, "filled");
  await button(page, "RESERVE").click();
  await page.getByText("Thank you Mia! Your reservation has been confirmed").waitFor();
  await picture(page, "confirmed");

  await button(page, "Edit Reservation").click();
  await button(page, "CONTINUE").click();
  const update = button(page, "UPDATE RESERVATION");
  await page.getByRole("radio", { checked: true, name: "6:30 PM" }).waitFor();
  expect(await update.isEnabled()).toBe(false);
  await button(page, /^Party Size/).click();
  await page.getByRole("radio", { name: "4 guests" }).click();
  await page.getByRole("radio", { checked: true, name: "6:30 PM" }).waitFor();
  await picture(page, "changed");
  await update.click();
  await page.getByText("4 Guests").first().waitFor();

  const links = await mailedLinks(page, email);
  await page.goto(links(/Change it here/));
  await button(page, "Party Size 4 Guests").waitFor();
  await button(page, "Date Dec 26").waitFor();
  expect(await page.getByLabel("Email*").inputValue()).toBe(email);

  await page.goto(links(/Cancel it here/));
  await button(page, "YES").click();
  await page.getByText("Reservation Cancelled Successfully").waitFor();
  await picture(page, "cancelled");
  await button(page, "OK").click();
  await button(page, "Party Size 2 Guests").waitFor();

  await page.goto(links(/Change it here/));
  await page.getByText("Unable to fetch your reservation.").waitFor();
});

test("QN offers free tables at the restaurant of the order", async () => {
  const page = await openAsReturningGuest("QN", `/reservations?reservationDate=${nextChristmas()}`);
  await page.getByRole("radio", { checked: true, name: "6:30 PM" }).waitFor();
  await picture(page, "QN");
});

test.each(["PQ", "DZ", "NQ", "JX"])(
  "brand %s asks for a restaurant at RESERVE if the nearest takes no reservations",
  async (brand) => {
    const page = await openAsReturningGuest(
      brand,
      `/reservations?reservationDate=${nextChristmas()}`,
    );
    const restaurant = page.getByRole("dialog").getByRole("button", { name: "SELECT" }).first();
    await restaurant.waitFor();
    await vi.waitFor(
      async () => {
        // The app ignores the key while it loads.
        await page.keyboard.press("Escape");
        await button(page, "RESERVE").waitFor({ timeout: 1_000 });
      },
      { timeout: 20_000 },
    );
    await button(page, "RESERVE").click();
    await restaurant.click();
    await page.getByRole("radio", { checked: true, name: "6:30 PM" }).waitFor();
    await picture(page, brand);
  },
);

test("a date chosen after a link's date stays when the guest returns to the tab", async () => {
  const day = (daysAhead: number, format: Intl.DateTimeFormatOptions) =>
    new Date(Date.now() + daysAhead * 86_400_000).toLocaleDateString("en-US", format);
  const linked = day(2, { month: "2-digit", day: "2-digit", year: "numeric" });
  const page = await openAsReturningGuest("QN", `/reservations?reservationDate=${linked}`);
  await button(page, `Date ${day(2, { month: "short", day: "numeric" })}`).click();
  await button(page, day(3, { dateStyle: "full" })).click();
  await button(page, "CONFIRM").click();
  const chosen = button(page, `Date ${day(3, { month: "short", day: "numeric" })}`);
  await chosen.waitFor();
  await page.getByRole("tab", { name: "Home" }).click();
  await page.getByRole("tab", { name: "Reservations" }).click();
  await page.getByRole("radio", { checked: true, name: "6:30 PM" }).waitFor();
  await chosen.waitFor();
});
