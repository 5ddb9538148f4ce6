import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { holdCode, openSite, untilRendered, widths } from "./open-site";

test.each(widths)(
  "at %i, a reload and the back button restore the scroll position",
  async (width) => {
    const page = await openSite("/home", width, "DZ");
    // The banner makes the page longer.
    await page.getByText("Sunday lunch is back").waitFor();
    await page.setViewportSize({ width, height: 300 });
    const last = page.getByRole("contentinfo").getByRole("link", { name: "Help" });
    await last.scrollIntoViewIfNeeded();
    const place = await page.evaluate(() => scrollY);
    expect(place).toBeGreaterThan(0);
    await page.waitForFunction(() => history.state.top === scrollY);

    await page.reload();
    await page.waitForFunction((top) => scrollY === top, place);
    await last.click();
    await page.waitForURL("**/help");
    await page.goBack();
    await page.waitForFunction((top) => scrollY === top, place);
    await untilRendered(page);

    // Leaving right after scrolling saves the position, too.
    await last.evaluate((link: HTMLElement) => {
      scrollTo(0, 0);
      link.click();
    });
    await page.waitForURL("**/help");
    await page.goBack();
    await last.waitFor();
    expect(await page.evaluate(() => history.state.top)).toBe(0);
  },
);

test("an unknown address shows a not-found page with a link to all pages", async () => {
  const page = await openSite("/nowhere/at-all", 390, "QN");
  await page.getByRole("heading", { name: "We can't find this page" }).waitFor();
  await expect.poll(() => page.title()).toBe("Page Not Found | Quarrington");
  await page.getByRole("link", { name: "All our pages" }).click();
  await page.getByRole("heading", { name: "Quarrington" }).waitFor();
});

test("a browser without storage shows a request to allow cookies", async () => {
  const page = await openSite("/home", 390);
  await page.addInitScript(() => Object.defineProperty(window, "localStorage", { value: null }));
  await page.reload();
  await page.getByText("Please allow cookies and site data").waitFor();
});

test("the menu's links work before the stores' code has loaded", async () => {
  const page = await openSite("/home", 390);
  await page.route(/\/stores-[^/]+\.js/, () => {});
  await page.goto("/menu");
  await page.getByText("Guest picks").waitFor();
  await page.getByText("SELECT LOCATION").click();
  await page.waitForURL("**/locations/location-search");
  await page.getByRole("button", { name: "Links" }).click();
  await page.getByRole("link", { name: "Happy Hour" }).click();
  await page.waitForURL("**/happy-hour");
});

test("the phone app's links redirect to the site of their brand", async () => {
  const page = await openSite("/", 390);
  const { port } = new URL(page.url());
  await page.goto(`http://localhost:${port}/DZ/home?from=app`);
  expect(page.url()).toBe(`http://dz.localhost:${port}/home?from=app`);
  await page.getByRole("heading", { name: "Dunmarrow" }).waitFor();
});

test.each(widths)(
  "at %i, a prerendered page keeps its layout, focus and a press while its code loads",
  async (width) => {
    const page = await openSite("/home", width, "DZ");
    const release = await holdCode(page, "**/assets/look-*");
    await page.reload({ waitUntil: "commit" });
    await page.getByText("Sunday lunch is back").waitFor();
    await page.locator("link[rel=icon]").waitFor({ state: "attached" });
    await page.getByRole("main").getByRole("img").waitFor();
    const link = page.getByRole("main").getByRole("link").first();
    await link.hover();
    await page.mouse.down();
    const before = await link.boundingBox();
    const drawn = await link.elementHandle();
    release();
    await drawn?.waitForElementState("hidden");
    await page.locator("a:focus").and(link).waitFor();
    expect(await link.boundingBox()).toEqual(before);
    const address = await link.getAttribute("href");
    await page.mouse.up();
    await page.waitForURL(`**${address}`);
  },
);

test("a button pressed before the site's code has loaded works once it has", async () => {
  const page = await openSite("/home", 390);
  const release = await holdCode(page, "**/assets/look-*");
  await page.goto("/help", { waitUntil: "commit" });
  await page.locator("link[rel=icon]").waitFor({ state: "attached" });
  await page.getByLabel("Links").click();
  release();
  await page.getByRole("link", { name: "Live Music" }).waitFor();
});

test("a page's links work while the services don't respond", async () => {
  const page = await openSite("/home", 390);
  await page.route("**/api/config/**", () => {});
  await page.goto("/help", { waitUntil: "commit" });
  await untilRendered(page);
  await page.getByRole("link", { name: "VIEW FAQs" }).click();
  await page.waitForURL("**/help/faqs");
});

test("a page without dishes can be used while the menu loads", async () => {
  const page = await openSite("/home", 390);
  await page.route("**/api/menu?*", () => {});
  await page.goto("/customer-service/unsubscribe");
  await page.getByRole("button", { name: "Submit Email" }).click();
  await page.getByText("This field is mandatory").waitFor();
});

test("a press works although an overlay covers the control before the release", async () => {
  const page = await openSite("/help/faqs", 1280);
  await page.getByRole("button", { name: "Can I pay at the restaurant?" }).hover();
  await page.mouse.down();
  await page.evaluate(() => {
    const veil = document.body.appendChild(document.createElement("div"));
    veil.style.cssText = "position: fixed; inset: 0; z-index: 9";
  });
  await page.mouse.up();
  await page.getByText("Yes, for pickup orders.").waitFor();
});

test.each(widths)(
  "at %i, the picture of a new guest's menu doesn't move when the code has loaded",
  async (width) => {
    const page = await openSite("/home", width);
    const release = await holdCode(page);
    await page.goto("/menu", { waitUntil: "commit" });
    const picture = page.getByRole("img", { name: /^Pasta made by hand/ });
    await picture.waitFor();
    const before = await picture.boundingBox();
    release();
    await page.getByText("Minestrone").first().waitFor();
    expect(await picture.boundingBox()).toEqual(before);
  },
);

// The entry file, React, and the root store.
test.each(["index", "react", "core"])(
  "a page offers to try again while its file %s loads slowly",
  async (file) => {
    const page = await openSite("/home", 390);
    const release = await holdCode(page, `**/assets/${file}-*`);
    await page.goto("/menu", { waitUntil: "commit" });
    // Show the message without its delay.
    await page.addStyleTag({ content: "#late { animation: none !important }" });
    const again = page.getByRole("alert").getByRole("button", { name: "Try again" });
    await again.click({ trial: true });
    release();
    await page.getByText("Minestrone").first().waitFor();
    await again.waitFor({ state: "detached" });
  },
);

/** Sets `data-missed` on the body if the element or text with this name disappears from now on. */
const watch = (page: Page, name: string) =>
  page.evaluate((name) => {
    const isSeen = () =>
      document.querySelector(`[alt="${name}"]`) !== null ||
      document.getElementById("root")?.textContent.toLowerCase().includes(name.toLowerCase());
    const look = () => {
      if (isSeen()) requestAnimationFrame(look);
      else document.body.dataset.missed = name;
    };
    look();
  }, name);

/**
 * Each page's path, the role and name of some prerendered content, and a text that renders with the
 * stores.
 */
const prerenderedPages = {
  PQ: [
    ["/locations/location-search", "img", "map", "Recent"],
    ["/live-music", "img", "map", "Select Preferred Location"],
    ["/customer-service/join-eclub", "heading", "Join our eClub Family", "SIGN UP"],
    ["/customer-service/unsubscribe", "heading", "Newsletter Unsubscribe", "Submit Email"],
    ["/receipt", "heading", "Receipt Lookup", "Submit"],
    // This address redirects.
    ["/contact-us", "heading", "Contact Us", "Submit"],
    ["/reorder", "link", "Guest Picks", "LOG IN"],
    ["/menu/soups-salads/soups/prod1019", "link", "MENU", "ADD TO CART"],
  ],
  // This brand lists its restaurants by state.
  A38: [["/locations/location-search", "link", "Denver Cherry Creek", "RESERVE NOW"]],
} as const;

test.each(["PQ", "A38"] as const)(
  "prerendered content of %s doesn't move on phones when the stores have loaded",
  async (brand) => {
    const page = await openSite("/home", 390, brand);
    for (const [path, role, name, later] of prerenderedPages[brand]) {
      const release = await holdCode(page);
      await page.goto(path, { waitUntil: "commit" });
      const first = page.getByRole(role, { name }).first();
      await first.waitFor();
      await page.evaluate(() => document.fonts.ready.then(() => {}));
      const before = await first.boundingBox();
      await watch(page, name);
      release();
      await page.getByText(later, { exact: false }).first().waitFor();
      await expect.poll(() => first.boundingBox(), { message: path }).toEqual(before);
      expect(await page.locator("body").getAttribute("data-missed")).toBeNull();
      await page.unroute("**/assets/**");
    }
  },
);
