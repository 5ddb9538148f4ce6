import { execFile } from "node:child_process";
import { promisify } from "node:util";
import { chromium } from "../../scripts/lib/chromium.mjs";
import { median } from "../median.mjs";
import { serveApp } from "../serve-app.mjs";

const run = promisify(execFile);

const brands = { PQ: 1001, DZ: 2001 };
const pathsWith = (restaurant) => ["/home", "/menu", `/locations/fl/orlando/here/${restaurant}`];

/** Not a dependency, because it is large: `npx` downloads it at its first use. */
const lighthouse = ["--yes", "lighthouse@12.8.2"];
const options = [
  "--quiet",
  "--output=json",
  "--only-categories=performance",
  "--chrome-flags=--headless --no-sandbox --disable-gpu",
];

async function measure(address) {
  const env = { ...process.env, CHROME_PATH: chromium() };
  const { stdout } = await run("npx", [...lighthouse, address, ...options], {
    env,
    maxBuffer: 1e9,
  });
  const { audits, categories } = JSON.parse(stdout);
  return {
    score: categories.performance.score,
    firstContent: audits["first-contentful-paint"].numericValue,
    largestContent: audits["largest-contentful-paint"].numericValue,
    interactive: audits.interactive.numericValue,
    blocking: audits["total-blocking-time"].numericValue,
    shift: audits["cumulative-layout-shift"].numericValue,
  };
}

/**
 * Measures how the site's pages load on a simulated phone with slow 4G. Returns the medians of some
 * runs by page. To measure other pages: `node bench/site/lighthouse.mjs /help /reservations`.
 */
export async function measurePages({ runs = 5, paths = [] } = {}) {
  const { url, close } = await serveApp();
  const pages = {};
  try {
    for (const [brand, restaurant] of Object.entries(brands)) {
      for (const path of paths.length ? paths : pathsWith(restaurant)) {
        const address = new URL(path, url.replace("//", `//${brand.toLowerCase()}.`)).href;
        const results = [];
        for (let count = 0; count < runs; count++) results.push(await measure(address));
        pages[`${brand} ${path}`] = Object.fromEntries(
          Object.keys(results[0]).map((name) => [name, median(results.map((one) => one[name]))]),
        );
      }
    }
  } finally {
    await close();
  }
  return pages;
}

if (process.argv[1] === import.meta.filename) {
  console.table(await measurePages({ paths: process.argv.slice(2) }));
}
