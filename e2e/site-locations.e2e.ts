import { expect, test } from "vitest";
import { artefacts } from "./open-app";
import { holdCode, openSite, widths } from "./open-site";

test.each(widths)(
  "at %i, guests find a restaurant by its town and open its menu",
  async (width) => {
    const page = await openSite("/locations/location-search", width);
    const field = page.getByRole("searchbox");
    await field.fill("Tampa");
    await page.getByText("Tampa", { exact: true }).waitFor();
    await field.press("ArrowDown");
    await page.keyboard.press("Enter");
    await page.getByText("Tampa Westshore").first().waitFor();
    expect(await field.inputValue()).toContain("Tampa");
    await page.screenshot({ path: `${artefacts}/site-locations-${width}.png` });

    // Ctrl + click opens the restaurant's page in another tab.
    const name = page.getByRole("link", { name: "Tampa Westshore" });
    const [opened] = await Promise.all([
      page.context().waitForEvent("page"),
      name.click({ modifiers: ["ControlOrMeta"] }),
    ]);
    await opened.getByRole("heading", { name: "Tampa Westshore" }).waitFor();
    await opened.close();

    // A click on the map's picture loads the map. After a reload, the map loads at once.
    const pin = page.getByRole("button", { name: /^\d+\. Tampa Westshore$/ });
    await page
      .getByRole("img", { name: "map" })
      .click({ force: true, position: { x: 150, y: 150 } });
    await pin.waitFor();
    await page.reload();
    await pin.waitFor();
    await page.getByRole("button", { name: "VIEW MENU & ORDER" }).first().click();
    await page.waitForURL("**/menu");
  },
);

test("a restaurant's map shows before the site's code has loaded", async () => {
  const page = await openSite("/home", 390);
  await page.route(/\/assets\/react-/, () => {});
  await page.goto("/locations/fl/orlando/here/1001", { waitUntil: "commit" });
  await page.getByAltText("map").waitFor();
});

test("text typed before the search's code has loaded is searched for", async () => {
  const page = await openSite("/home", 390);
  const release = await holdCode(page, "**/assets/look-*");
  await page.goto("/locations/location-search", { waitUntil: "commit" });
  await page.locator("link[rel=icon]").waitFor({ state: "attached" });
  await page.getByPlaceholder("Search by city").click();
  await page.keyboard.type("Tampa");
  release();
  await page.getByText("Tampa", { exact: true }).waitFor();
  await page.keyboard.press("Enter");
  await page.getByText("Tampa Westshore").first().waitFor();
});

test("a restaurant's banner opens its menu", async () => {
  const page = await openSite("/locations/fl/kissimmee/kissimmee-west/1002", 390);
  await page.getByRole("link", { name: "see our desserts" }).click();
  await page.waitForURL("**/menu");
  await page.getByText("Kissimmee West").first().waitFor();
});

test("a link to an unknown restaurant shows a message, and the back button skips the link", async () => {
  const page = await openSite("/live-music", 1280);
  await page.goto("/locations/fl/nowhere/gone/9999");
  // Wait by address: a search for elements counts as a guest's action, and the back button would
  // then stop at the link.
  await page.waitForURL("**/locations/location-search*");
  await page.getByRole("dialog", { name: "We can't show this restaurant" }).waitFor();
  await page.goBack();
  await page.waitForURL("**/live-music");
});

test("the list by state opens at the guest's state, and can show all states", async () => {
  const page = await openSite("/home", 1280, "A38");
  await page.context().grantPermissions(["geolocation"]);
  await page.context().setGeolocation({ latitude: 27.95, longitude: -82.46 });
  await page.goto("/locations/all-locations");
  await page.getByRole("button", { name: "Select State, Florida" }).press("Enter");
  await page.getByRole("radio", { name: "All States" }).click();
  await page.getByRole("heading", { name: "Arizona" }).waitFor();
});
