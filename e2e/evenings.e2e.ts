/*
 * Tests the pages for live music and happy hour, which both show their content for a chosen
 * restaurant. The tests open a page, choose in the picker, and check the headings and the address
 * that follow. The address matters throughout: it can ask for the picker, name the restaurant and
 * carry other parameters that must survive. `takePicture` and `selectButton` serve the cases for
 * all widths and brands.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { artefacts } from "./open-app";
import { holdCode, openSite, untilRendered, widths } from "./open-site";

const cases = widths.flatMap((width) => ["PQ", "DZ", "QN"].map((brand) => [width, brand] as const));

/**
 * Ignores case and allows text between the two parts, so the brands may word and capitalise the
 * button differently.
 */
const selectButton = (page: Page, restaurant: string) =>
  page.getByRole("button", { name: new RegExp(`select.*${restaurant}`, "i") });
const choose = (page: Page, restaurant: string) => selectButton(page, restaurant).click();

const heading = (page: Page, name: string | RegExp) => page.getByRole("heading", { name });

async function takePicture(page: Page, name: string) {
  // Wait until the images can be drawn, including those below the window. `decode` rejects for a
  // broken image, which fails the test.
  await page.evaluate(() => Promise.all([...document.images].map((image) => image.decode())));
  await page.screenshot({ fullPage: true, path: `${artefacts}/${name}.png` });
}

test.each(cases)("at %i, guests of %s see where live music plays", async (width, brand) => {
  const page = await openSite("/live-music?setRestaurant=1&from=mail", width, brand);
  await selectButton(page, "Atlanta Buckhead").waitFor();
  // The picker can't be closed until a restaurant is selected.
  await page.keyboard.press("Escape");
  await choose(page, "Atlanta Buckhead");
  await heading(page, "Friday and Saturday from 7 PM").waitFor();
  // The picker also shows the name, so look in the page.
  await page.getByRole("main").getByText("Atlanta Buckhead").waitFor();
  // Choosing removes `setRestaurant` from the address but keeps `from=mail`.
  expect(page.url()).toMatch(/\/live-music\?from=mail$/);
  const calendar = page.getByRole("link", { name: "Download Event Calendar" });
  expect(await calendar.getAttribute("href")).toMatch(/\.pdf$/);
  await takePicture(page, `live-music-${brand}-${width}`);

  await page.evaluate(() => {
    // Replaces the system's share dialog, which a test can't operate, and keeps what the page
    // wanted to share where the test can read it.
    navigator.share = async (shared) => {
      Object.assign(window, { shared });
    };
  });
  await page.getByRole("button", { name: "Share Page" }).click();
  await page.waitForFunction(() => "shared" in window);
  // The shared link has no `from=mail`, unlike the address of the page itself.
  expect(await page.evaluate(() => Reflect.get(window, "shared"))).toMatchObject({
    url: `${new URL(page.url()).origin}/live-music`,
  });

  // The restaurant is still chosen after a reload. That is why Escape closes the picker this time,
  // while it couldn't before the first choice.
  await page.reload();
  await page.getByText("Atlanta Buckhead").waitFor();
  await page.getByRole("button", { name: "CHANGE LOCATION" }).click();
  await selectButton(page, "Atlanta Buckhead").waitFor();
  await page.keyboard.press("Escape");
  await selectButton(page, "Atlanta Buckhead").waitFor({ state: "hidden" });
  await page.getByRole("button", { name: "RESERVE NOW" }).click();
  await page.waitForURL("**/reservations");
});

test.each(cases)("at %i, guests of %s see what a happy hour offers", async (width, brand) => {
  const page = await openSite("/happy-hour", width, brand);
  await choose(page, "Kissimmee West");
  await heading(page, "Kissimmee West").waitFor();
  await heading(page, /Cocktails/).waitFor();
  await page.getByText("MON-FRI").waitFor();
  await takePicture(page, `happy-hour-${brand}-${width}`);
});

test("a restaurant can be chosen before the stores' code has loaded", async () => {
  const page = await openSite("/home", 390, "A38");
  // Hold the code before going to the happy hour page, which would otherwise load it at once.
  const release = await holdCode(page, "**/assets/stores-*");
  await page.goto("/happy-hour");
  await untilRendered(page);
  await choose(page, "Kissimmee West");
  // The choice shows up in the address while the code is still held. Only after the release can
  // the page act on it and show the restaurant.
  await page.waitForURL("**/happy-hour?setRestaurant=*");
  release();
  await heading(page, "Kissimmee West").waitFor();
});

test("a happy hour's address names its restaurant, also after another is chosen", async () => {
  const page = await openSite("/happy-hour/ga/atlanta-restaurant/1004?from=mail", 390);
  await heading(page, "Atlanta Buckhead").waitFor();
  await page.getByRole("button", { name: "Change Location" }).click();
  await choose(page, "Kissimmee West");
  // The restaurant's state, town and number all change, from 1004 to 1002, and the parameter
  // stays. The reload then shows that the new address opens the same restaurant.
  await page.waitForURL("**/happy-hour/fl/kissimmee-restaurant/1002?from=mail");
  await page.reload();
  await heading(page, "Kissimmee West").waitFor();

  // No restaurant has this address. The guest confirms a message and lands on the menu.
  await page.goto("/happy-hour/fl/nowhere-restaurant/9");
  await page.getByRole("button", { name: "OK" }).click();
  await page.waitForURL("**/menu");
});
