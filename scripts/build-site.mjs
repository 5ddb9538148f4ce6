/** Builds the web site in a process of its own, while `npm start` already serves the app. */
import { buildSite } from "./lib/prepare.mjs";

buildSite();
console.log("  The web site is built.");
