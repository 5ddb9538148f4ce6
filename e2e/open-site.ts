import type { Page } from "playwright-core";
import { inject } from "vitest";
import { openPage } from "./open-app";

/** The widths at which every page has to work: a phone's browser, and a wide window. */
export const widths = [390, 1280] as const;

/** Opens a page of a brand's web site for a fresh guest with a fresh session. */
export async function openSite(path: string, width: number, brand = "PQ"): Promise<Page> {
  const { port } = new URL(inject("url"));
  const baseURL = `http://${brand.toLowerCase()}.localhost:${port}`;
  const page = await openPage({ baseURL, viewport: { width, height: 800 } });
  await page.goto(path);
  await untilDrawn(page);
  return page;
}

/** A page's first picture stands at once, and is replaced when the code has come, which names the page. */
export const untilDrawn = (page: Page) =>
  page.waitForFunction(() => document.title.includes(" | "));

/**
 * Asks a service as the guest of this browser, which alone finds the brand's host. A new guest's page
 * must show its dishes first: each of its first questions opens a session, and the browser keeps the
 * one that is answered last.
 */
export const callFromSite = (page: Page, method: string, path: string, record: object) =>
  page.evaluate(
    async ([method, path, body]) => {
      const headers = { "content-type": "application/json" };
      return (await fetch(path, { method, headers, body })).status;
    },
    [method, path, JSON.stringify(record)],
  );

/** Keeps back code of the pages that open next, until the returned function is called. */
export async function holdCode(page: Page, files = "**/assets/**") {
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route(files, async (route) => {
    await held;
    await route.continue();
  });
  return release;
}
