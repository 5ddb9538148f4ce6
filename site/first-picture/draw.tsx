import { conceptCode } from "../environment";
import "../../platform/start/load-settings";
import type { ReactElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { AppRegistry, Dimensions, StyleSheet } from "react-native";
import { loadPage } from "../frame/page-view";
import { Site } from "../frame/site";
import { pages } from "../router/site-router";
import type { Page } from "../routes/route";
import { router } from "../start/current-router";
import { earlyAnswers } from "../start/early-answers";
import { loadLook } from "../start/load-look";

/** What React Native for the web has beside what its types tell. */
const web = { AppRegistry, StyleSheet } as unknown as {
  AppRegistry: { getApplication(name: string): { element: ReactElement } };
  StyleSheet: { getSheet(): { id: string; textContent: string } };
};

/** A phone's browser, and a wide window. */
const widths = { narrow: 390, wide: 1280 };

function drawWidth([name, width]: [name: string, width: number]) {
  Dimensions.set({ window: { width, height: 800, scale: 1, fontScale: 1 } } as never);
  const picture = renderToStaticMarkup(web.AppRegistry.getApplication("Site").element);
  return `<template id="${name}">${picture}</template>`;
}

/** A page that waits for the stores looks like all others until then: its name comes with the code. */
const nameless = (page: Page): Page => ({ ...page, options: { ...page.options, title: "" } });

async function drawPage(page: Page | null) {
  const isWhole = page?.options.needsNoStores;
  const shown = page && !isWhole ? nameless(page) : page;
  router.visit = { found: shown && { page: shown, params: {}, query: {} }, move: 0 };
  if (page && isWhole) await loadPage(page);
  return Object.entries(widths).map(drawWidth).join("");
}

/**
 * Draws what the site shows of each address until its code has come, as the site itself draws it.
 * Most pages have the same picture; the last one is for addresses that no page has.
 */
export async function draw() {
  const [look] = await Promise.all([loadLook(conceptCode), earlyAnswers]);
  AppRegistry.registerComponent("Site", () => () => <Site known={null} look={look} />);
  const pictures = [];
  for (const { pattern, route } of pages)
    if ("load" in route) pictures.push({ pattern: pattern.source, picture: await drawPage(route) });
  pictures.push({ pattern: "", picture: await drawPage(null) });
  return { pictures, title: document.title, sheet: { ...web.StyleSheet.getSheet() } };
}
