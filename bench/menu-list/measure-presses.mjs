import { chromium as browserType } from "playwright-core";
import { chromium } from "../../scripts/lib/chromium.mjs";
import { median } from "../median.mjs";
import { openStarters } from "../open-starters.mjs";
import { returningGuest, serveApp } from "../serve-app.mjs";

/** Runs in the page. Returns the milliseconds from `act` until its result is on the screen. */
function timeUntilShown({ act, isShown }) {
  const start = performance.now();
  act();
  return new Promise((resolve) => {
    const look = () => {
      if (!isShown()) requestAnimationFrame(look);
      else requestAnimationFrame(() => resolve(performance.now() - start));
    };
    look();
  });
}

/** Returns the time from the press on a dish of the menu until its page shows its name. */
const openDish = (page, name) =>
  page.evaluate((name) => {
    const titles = () => [...document.querySelectorAll("h1, h2, [role=heading]")];
    return window.timeUntilShown({
      act: () => document.querySelector(`[aria-label="${name}"]`).click(),
      isShown: () => titles().some((title) => title.textContent === name),
    });
  }, name);

/** Returns the time from typing a letter until the search field shows it. */
const typeLetter = (page, text) =>
  page.evaluate((text) => {
    const field = document.querySelector("[role=searchbox]");
    const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value").set;
    return window.timeUntilShown({
      act() {
        setValue.call(field, text);
        field.dispatchEvent(new Event("input", { bubbles: true }));
      },
      isShown: () => field.value === text,
    });
  }, text);

/**
 * Times how long a pressed dish takes to open, and a typed letter to appear in the menu's search.
 * For the letters, the processor is slowed four times. Returns the medians in milliseconds.
 */
export async function measurePresses() {
  const served = await serveApp();
  const browser = await browserType.launch({ executablePath: chromium(), args: ["--no-sandbox"] });
  try {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    await context.addInitScript((stored) => Object.assign(localStorage, stored), returningGuest);
    const page = await context.newPage();
    await page.goto(served.url);
    await page.evaluate(`window.timeUntilShown = ${timeUntilShown}`);
    const button = (name) => page.getByRole("button", { name, exact: true });
    await openStarters(page);

    const dishes = [];
    for (const name of ["Crispy Calamari", "Mozzarella Sticks", "Stuffed Mushrooms"]) {
      await page.getByText(name, { exact: true }).waitFor();
      dishes.push(await openDish(page, name));
      await button("go back").click();
    }

    await button("Search").click();
    await page.getByRole("searchbox").waitFor();
    const devtools = await context.newCDPSession(page);
    await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });
    const letters = [];
    for (let end = 1; end <= "minestrone".length; end++) {
      letters.push(await typeLetter(page, "minestrone".slice(0, end)));
    }
    return { dish: median(dishes), letter: median(letters) };
  } finally {
    await browser.close();
    await served.close();
  }
}

if (process.argv[1] === import.meta.filename) console.log(await measurePresses());
