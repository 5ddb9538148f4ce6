import { mkdirSync } from "node:fs";
import { type Browser, chromium, type Page } from "playwright-core";
import { afterAll, beforeAll, inject } from "vitest";

export const artefacts = `${import.meta.dirname}/../artefacts/pictures`;
mkdirSync(artefacts, { recursive: true });

let browser: Browser;

beforeAll(async () => {
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH,
    args: ["--disable-gpu", "--disable-background-networking"],
  });
});
afterAll(() => browser.close());

/** Opens the app as a phone of its own: a fresh guest with a fresh session. */
export async function openApp(address = "/"): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    baseURL: inject("url"),
  });
  const page = await context.newPage();
  await page.goto(address);
  return page;
}
