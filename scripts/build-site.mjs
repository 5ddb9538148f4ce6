/** Builds the web site beside what else is going on. */
import { buildSite } from "./lib/prepare.mjs";

buildSite();
console.log("  The web site is built.");
