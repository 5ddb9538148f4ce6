import { withPage } from "../with-page.mjs";

/**
 * Times the mounting of 1,000 elements of the kit, and of 1,000 plain elements with ready styles.
 * Returns the medians in milliseconds, and their ratio.
 */
export const measureElements = ({ runs = 60 } = {}) =>
  withPage(import.meta.dirname, async (page) => {
    const { kit, plain } = await page.evaluate((count) => window.measure(count), runs);
    return { kit, plain, ratio: kit / plain };
  });

if (process.argv[1] === import.meta.filename) console.log(await measureElements());
