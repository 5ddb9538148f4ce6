import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { localTime, openHours, restaurantsOf } from "../sandbox/world/restaurants";
import { artefacts, openApp, returningGuest } from "./open-app";

async function picture(page: Page, name: string) {
  await page.waitForLoadState("networkidle");
  await page.screenshot({ path: `${artefacts}/waitlist-${name}.png` });
}

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

/** Finds a restaurant with an open waitlist. */
function openRestaurant() {
  const now = Date.now();
  const found = restaurantsOf("PQ").find((restaurant) => {
    const today = localTime(restaurant, now);
    const hours = openHours(restaurant, today, now);
    // The waitlist has to stay open until the guest has joined.
    const soon = today.clone().add(10, "minutes");
    const isOpen = hours && soon.isSame(today, "day") && soon.format("HH:mm") < hours.closes;
    const isOrdinary = !restaurant.place.traits.some((trait) => /quiet|waitlist/.test(trait));
    return isOpen && isOrdinary && restaurant.hasWaitlist && restaurant.takesToGo;
  });
  if (!found) throw new Error("No restaurant has a line today");
  return found;
}

/** Changes the phone's position, which takes effect at the next start. */
const moveTo = (page: Page, position: { latitude: number; longitude: number }) =>
  page.evaluate((place) => {
    const state = JSON.parse(localStorage.getItem("PQ:phone:state") ?? "{}");
    localStorage.setItem("PQ:phone:state", JSON.stringify({ ...state, position: place }));
  }, position);

/** The link in the last text message to a number. */
async function linkSentTo(page: Page, number: string) {
  const response = await page.request.get("/sandbox");
  const { mails } = (await response.json()) as { mails: { to: string; link?: string }[] };
  return mails.findLast(({ to }) => to.replace(/\D/g, "") === number)?.link ?? "";
}

test("a guest joins a waitlist from home, changes the party, and checks in at the restaurant", async () => {
  const { place } = openRestaurant();
  const { latitude, longitude } = place;
  const atHome = { latitude: latitude + 0.02, longitude };
  const number = `407${String(Date.now()).slice(-7)}`;
  const page = await openApp("/?brand=PQ", (opened) =>
    opened.addInitScript(
      ([stored, position]) => {
        for (const [key, text] of Object.entries(stored)) {
          if (localStorage.getItem(key) !== null) continue;
          const isPhone = key.endsWith("state");
          const value = isPhone ? JSON.stringify({ ...JSON.parse(text), position }) : text;
          localStorage.setItem(key, value);
        }
      },
      [returningGuest, atHome] as const,
    ),
  );
  await button(page, place.name).waitFor();
  await page.getByRole("button", { name: /join.waitlist/i }).click();

  await page.getByRole("radio", { name: "2 guests" }).waitFor();
  await button(page, "JOIN WAITLIST").click();
  await page.getByText("This field is mandatory").first().waitFor();
  await page.getByLabel("First Name*").fill("Leo");
  await page.getByLabel("Last Name*").fill("Park");
  await page.getByLabel("Phone Number*").fill(number);
  await page.getByLabel("Email*").fill("leo@example.com");
  await picture(page, "join");
  await button(page, "JOIN WAITLIST").click();

  await page.getByText("Thank you for joining the waitlist.").waitFor();
  // The home screen below shows the waitlist, too.
  await page.getByText("View waitlist details").waitFor({ state: "attached" });
  await picture(page, "joined");
  await button(page, "Edit Waitlist").click();
  await page.getByRole("radio", { name: "4 guests" }).click();
  await picture(page, "edit");
  await button(page, "UPDATE").click();
  await page.getByText("Party Size: 4").waitFor();

  const link = await linkSentTo(page, number);
  expect(link).toContain("/wait-list");
  await page.goto(`${link}&brand=PQ`);
  await page.getByRole("dialog", { name: "Are you here?" }).waitFor();
  await picture(page, "far-away");
  await moveTo(page, place);
  await page.goto(`${link}&brand=PQ`);
  await page.getByText("Thank you for checking in").waitFor();
  await page.getByText("You are 5th on the waitlist.").waitFor();
  await picture(page, "checked-in");
});
