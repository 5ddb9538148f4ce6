import { conceptCode } from "../environment";
import "../../platform/start/load-settings";
import type { ReactElement } from "react";
import { renderToReadableStream, renderToStaticMarkup } from "react-dom/server";
import { AppRegistry, Dimensions, StyleSheet } from "react-native";
import { pathPattern } from "vornix/foundation/path-pattern";
import { loadPage } from "../frame/page-view";
import { Site } from "../frame/site";
import { findPage } from "../router/find-page";
import { pages } from "../router/site-router";
import type { Page, Redirect } from "../routes/route";
import { router } from "../start/current-router";
import { loadLook } from "../start/load-look";
import { loadPart } from "../start/load-part";
import { commonData, inlineRequests, type PrefetchedData } from "../start/prefetch";

/** Members of React Native for the web that its types lack. */
const web = { AppRegistry, StyleSheet } as unknown as {
  AppRegistry: { getApplication(name: string, options: object): { element: ReactElement } };
  StyleSheet: { getSheet(): { id: string; textContent: string } };
};

/** The window widths that each page is rendered for. */
const widths = { narrow: 390, wide: 1280 };

/**
 * React leaves out a page that can't render without a browser. Only the streaming renderer reports
 * the cause.
 */
async function drawOne(element: ReactElement) {
  const picture = renderToStaticMarkup(element);
  if (!picture.includes("</h1></main>")) return picture;
  const cause = await new Promise((resolve) => {
    void renderToReadableStream(element, { onError: resolve });
  });
  throw new Error(`The prerendered HTML of ${decodeURI(location.pathname)} can't be drawn.`, {
    cause,
  });
}

/**
 * Renders the page for all widths. The prefix "new-" marks the HTML for guests without a restaurant,
 * and "other-" the HTML for addresses with the given query parameter.
 */
async function drawAll(
  known: PrefetchedData | null,
  prefix: "" | "new-" | "other-" = "",
  query = "",
) {
  let pictures = "";
  for (const [name, width] of Object.entries(widths)) {
    Dimensions.set({ window: { width, height: 800, scale: 1, fontScale: 1 } } as never);
    const { element } = web.AppRegistry.getApplication("Site", { initialProps: { known } });
    const picture = await drawOne(element);
    pictures += `<template id="${prefix}${name}" data-query="${query}">${picture}</template>`;
  }
  return pictures;
}

/** Removes the title, so that pages that look the same until the stores are ready share a file. */
const withoutTitle = (page: Page): Page => ({ ...page, options: { ...page.options, title: "" } });

async function drawPage(path: string, page: Page | null) {
  location.pathname = path;
  const { prefetch, loadShell, needsNoStores, skipShellFor } = page?.options ?? {};
  const shown = page && !needsNoStores ? withoutTitle(page) : page;
  router.visit = { found: shown && { page: shown, params: {}, query: {} }, move: 0 };
  if (page && needsNoStores) {
    await loadPage(page);
    return drawAll(await commonData);
  }
  if (!loadShell) return drawAll(null);
  await loadPart(loadShell);
  // With placeholders in its path, the page's own data depends on the browser's address.
  const own = path.includes("{") ? undefined : await prefetch?.({ params: {}, query: {} });
  const known = await commonData;
  const pictures =
    (await drawAll({ ...known, hasRestaurant: true })) +
    (await drawAll({ ...known, ...own }, "new-"));
  return skipShellFor ? pictures + (await drawAll(null, "other-", skipShellFor)) : pictures;
}

/** Stands in for a redirect's target that isn't known during the build. */
const emptyPage: Page = { load: async () => () => null, options: { title: "" } };

/** Renders a page or, for a redirect, its target. */
function drawRoute(path: string, route: Page | Redirect) {
  if (!("to" in route)) return drawPage(path, route);
  const target = new URL(route.to({ params: {}, query: {} }), location.href);
  const found = findPage(pages, target);
  const page = found && typeof found === "object" ? found.page : emptyPage;
  return drawPage(target.pathname, page);
}

/**
 * Renders the HTML that each address shows until the site's code has loaded. The last entry is for
 * addresses without a page.
 */
export async function draw() {
  const [look] = await Promise.all([loadLook(conceptCode), commonData]);
  AppRegistry.registerComponent("Site", () => ({ known }: { known: PrefetchedData | null }) => (
    <Site known={known} look={look} />
  ));
  const pictures = [];
  for (const { path, route } of pages) {
    pictures.push({ pattern: pathPattern(path).source, picture: await drawRoute(path, route) });
  }
  pictures.push({ pattern: "", picture: await drawPage("/", null) });
  const sheet = { ...web.StyleSheet.getSheet() };
  return {
    fontFaces: [...look.fontFaces],
    pictures,
    inlineRequests,
    sheet,
    title: document.title,
  };
}
