/**
 * Prints the project's speed, sizes and use of memory. Times are measured in Chromium or Node.js,
 * not on a phone. A missed limit doesn't fail the command.
 *
 * The measurements aren't TypeScript, because tsx adds calls to functions that run in the page, and
 * the page doesn't know them.
 */
import { readdirSync, statSync } from "node:fs";
import { join } from "node:path";
import { chromium } from "../scripts/lib/chromium.mjs";
import { buildPreview, root } from "../scripts/lib/prepare.mjs";
import { measureElements } from "./elements/measure.mjs";
import { measureHeap } from "./heap/measure.mjs";
import { measureChoice } from "./menu/choose-option.mjs";
import { measureMenuDecoding } from "./menu/decode-menu.mjs";
import { measureMenuList } from "./menu-list/measure.mjs";
import { measurePresses } from "./menu-list/measure-presses.mjs";
import { measureRestaurants } from "./restaurants/measure.mjs";
import { measureScrolling } from "./scrolling/measure.mjs";
import { measurePages } from "./site/lighthouse.mjs";
import { measureSite } from "./site/measure.mjs";
import { measureFirstScreen, measureStart } from "./start/measure.mjs";
import { measureTheme } from "./theme/measure.mjs";
import { measureWines } from "./wines/measure.mjs";

process.env.CHROMIUM_PATH = chromium();

const show = (name, figure, remark) => console.log(`${name.padEnd(76)}${figure}   ${remark}`);
const milliseconds = (time) => `${time.toFixed(time < 10 ? 1 : 0)} ms`;

function showRatio(name, time, reference, most) {
  const times = `${milliseconds(time)} against ${milliseconds(reference)}`;
  show(`${name}: ${times}`, (time / reference).toFixed(2), `(at most ${most})`);
}

const elements = await measureElements();
showRatio("1,000 elements of the kit", elements.kit, elements.plain, 1.5);

const scrolling = await measureScrolling();
showRatio("longest frame of 300 scrolling cards", scrolling.own, scrolling.plain, 1.5);

const places = await measureRestaurants();
showRatio("longest frame of 900 restaurants by state", places.own, places.plain, 1.5);

const fling = await measureMenuList();
showRatio("longest frame of the menu with 300 dishes, flung", fling.menu, fling.plain, 1.5);
show("longest time without a card in sight meanwhile", milliseconds(fling.blank), "(at most 200)");

const wines = await measureWines();
showRatio("longest frame of 1,200 wines", wines.own, wines.plain, 1.5);
show(
  "filtering them, at a processor slowed four times",
  milliseconds(wines.filter),
  "(at most 50)",
);

const presses = await measurePresses();
show("a pressed dish until its page is there", milliseconds(presses.dish), "(at most 100)");
show(
  "a letter in the menu's search, at a processor slowed four times",
  milliseconds(presses.letter),
  "(at most 100)",
);

// When they were set, the next two limits were about a tenth above the measurements.
const first = await measureFirstScreen();
showRatio("the preview's start until its first screen", first.app, first.empty, 1.8);

const start = await measureStart();
showRatio("the preview's start until a tab can be used", start.app, start.empty, 2.2);

// This ratio was 4.9 to 5.5 with one to eight processors, on a busy machine.
const site = await measureSite();
showRatio('work of the site\'s menu until "ADD" answers', site.app, site.empty, 6);

const pages = await measurePages();
for (const [page, figures] of Object.entries(pages)) {
  const { blocking, firstContent, interactive, largestContent, score, shift } = figures;
  show(`${page} on a phone with slow 4G`, score.toFixed(2), "(at least 0.90)");
  show("  first content", milliseconds(firstContent), "(at most 1500)");
  show("  largest content", milliseconds(largestContent), "(at most 2500)");
  show("  interactive", milliseconds(interactive), "");
  show("  blocking time", milliseconds(blocking), "(at most 200)");
  show("  layout shift", shift.toFixed(3), "(at most 0.05)");
}

const heap = await measureHeap();
const megabytes = (bytes) => `${(bytes / 1e6).toFixed(1)} MB`;
show(
  `memory after 100 screens: ${megabytes(heap.afterHundred)} against ${megabytes(heap.afterTen)} after 10`,
  (heap.afterHundred / heap.afterTen).toFixed(2),
  "(at most 1.10)",
);

const theme = await measureTheme();
show("loading a theme, at a processor slowed four times", milliseconds(theme), "");

const menu = await measureMenuDecoding();
showRatio(`decoding a menu of ${menu.items} dishes`, menu.decode, menu.parse, 10);

const { records, renewed, choice } = await measureChoice();
show(
  `choosing an option of a dish: ${milliseconds(choice)}`,
  renewed,
  `of ${records} records renewed`,
);

const sizeOf = (folder) =>
  readdirSync(join(root, folder), { recursive: true })
    .filter((file) => /\.(js|hbc)$/.test(file))
    .reduce((sum, file) => sum + statSync(join(root, folder, file)).size, 0);

buildPreview();
for (const bundle of ["preview", "ios", "android"]) {
  try {
    show(`code of the ${bundle} bundle`, `${(sizeOf(`dist/${bundle}`) / 1e6).toFixed(2)} MB`, "");
  } catch {
    show(`code of the ${bundle} bundle`, "-", "(node scripts/export.mjs builds it)");
  }
}
