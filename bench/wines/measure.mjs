import { median } from "../median.mjs";
import { compareLists } from "../scrolling/compare-lists.mjs";
import { withPage } from "../with-page.mjs";

/**
 * Compares the wine list with React Native's own list of 1,200 wines. `filter` is how long it takes
 * to filter and sort the wines, in milliseconds, on a processor slowed four times.
 */
export const measureWines = ({ runs = 5 } = {}) =>
  withPage(import.meta.dirname, async (page) => {
    const lists = await compareLists(page, runs);
    const times = [];
    for (let run = 0; run < runs; run++) {
      times.push(await page.evaluate(() => window.filterWines()));
    }
    return { ...lists, filter: median(times) };
  });

if (process.argv[1] === import.meta.filename) console.log(await measureWines());
