import { compareLists } from "../scrolling/compare-lists.mjs";
import { withPage } from "../with-page.mjs";

/** Compares 900 restaurants by state with the same cards in React Native's own list. */
export const measureRestaurants = ({ runs = 5 } = {}) =>
  withPage(import.meta.dirname, (page) => compareLists(page, runs));

if (process.argv[1] === import.meta.filename) console.log(await measureRestaurants());
