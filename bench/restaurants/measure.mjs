import { compareLists } from "../scrolling/compare-lists.mjs";
import { withPage } from "../with-page.mjs";

/** Compares the list of 900 restaurants by state with React Native's own list of the same cards. */
export const measureRestaurants = ({ runs = 5 } = {}) =>
  withPage(import.meta.dirname, (page) => compareLists(page, runs));

if (process.argv[1] === import.meta.filename) console.log(await measureRestaurants());
