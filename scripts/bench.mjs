/** `npm run bench`: the project's figures of speed and size, each a ratio measured in one run. */
import { readdirSync, statSync } from "node:fs";
import { join } from "node:path";
import { measureScrolling } from "../bench/cards/measure.mjs";
import { measureElements } from "../bench/elements/measure.mjs";
import { chromium } from "./lib/chromium.mjs";
import { buildPreview, drawAssets, install, root } from "./lib/prepare.mjs";

install();
drawAssets();
process.env.CHROMIUM_PATH = chromium();

const show = (name, figure, goal) => console.log(`${name.padEnd(64)} ${figure}   (${goal})`);

const { kit, plain, ratio } = await measureElements();
const times = `${kit.toFixed(1)} ms against ${plain.toFixed(1)} ms`;
show(`1,000 elements of the kit, ${times}`, ratio.toFixed(2), "at most 1.5");

const { shared, plain: plainRows, ratio: slower } = await measureScrolling();
const frames = `${shared.toFixed(0)} ms against ${plainRows.toFixed(0)} ms`;
show(`longest frame of 300 scrolling cards, ${frames}`, slower.toFixed(2), "at most 1.5");

const sizeOf = (folder) =>
  readdirSync(join(root, folder), { recursive: true })
    .filter((file) => /\.(js|hbc)$/.test(file))
    .reduce((sum, file) => sum + statSync(join(root, folder, file)).size, 0);

buildPreview();
for (const bundle of ["preview", "ios", "android"]) {
  try {
    show(
      `code of the ${bundle} bundle`,
      `${(sizeOf(`dist/${bundle}`) / 1e6).toFixed(2)} MB`,
      "size",
    );
  } catch {
    show(`code of the ${bundle} bundle`, "-", "node scripts/export.mjs builds it");
  }
}
