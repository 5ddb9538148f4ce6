import type { Page } from "playwright-core";
import { inject } from "vitest";
import { openPage } from "./open-app";

/** A phone's width, and a wide window's. */
export const widths = [390, 1280] as const;

/** Opens a page of a brand's web site for a new guest with a new session. */
export async function openSite(path: string, width: number, brand = "PQ"): Promise<Page> {
  const { port } = new URL(inject("url"));
  const baseURL = `http://${brand.toLowerCase()}.localhost:${port}`;
  const page = await openPage({ baseURL, viewport: { width, height: 800 } });
  await page.goto(path);
  await untilRendered(page);
  return page;
}

/** Waits until React has replaced the prerendered page. React then sets a title with " | ". */
export const untilRendered = (page: Page) =>
  page.waitForFunction(() => document.title.includes(" | "));

/**
 * Calls a service from the page, with the guest's session, because only the browser resolves the
 * brand's host. Wait until a new guest's page has loaded: each of its first calls starts a session,
 * and the browser keeps the last one.
 */
export const callFromSite = (page: Page, method: string, path: string, record: object) =>
  page.evaluate(
    async ([method, path, body]) => {
      const headers = { "content-type": "application/json" };
      return (await fetch(path, { method, headers, body })).status;
    },
    [method, path, JSON.stringify(record)],
  );

/** Holds back the requests for some addresses until the returned function is called. */
export async function holdCode(page: Page, files = "**/assets/**") {
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route(files, async (route) => {
    await held;
    await route.continue();
  });
  return release;
}
