import { withPage } from "../with-page.mjs";
import { compareLists } from "./compare-lists.mjs";

/**
 * Compares a list that renders 300 cards of the kit lazily with 300 plain cards that are all
 * mounted at once.
 */
export const measureScrolling = ({ runs = 7 } = {}) =>
  withPage(import.meta.dirname, (page) => compareLists(page, runs));

if (process.argv[1] === import.meta.filename) console.log(await measureScrolling());
