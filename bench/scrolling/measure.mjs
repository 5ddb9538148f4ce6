import { withPage } from "../with-page.mjs";
import { compareLists } from "./compare-lists.mjs";

/**
 * Compares a list of 300 cards of the kit, which renders them lazily, with 300 cards out of
 * plain elements that are all there from the start.
 */
export const measureScrolling = ({ runs = 7 } = {}) =>
  withPage(import.meta.dirname, (page) => compareLists(page, runs));

if (process.argv[1] === import.meta.filename) console.log(await measureScrolling());
