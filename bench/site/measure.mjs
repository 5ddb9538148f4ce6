import { join } from "node:path";
import { compareStarts } from "../start/compare-starts.mjs";

/**
 * Times the site's menu from opening the page until a press on a dish's "ADD" has opened its
 * dialog, which needs the stores and the menu's response. Compares it with an empty page with React
 * and the same kit, whose button also opens a dialog. The processor is slowed, the network isn't.
 */
export const measureSite = ({ runs = 15 } = {}) =>
  compareStarts({
    runs,
    toAddress: (url) => new URL("/menu", url.replace("//localhost", "//pq.localhost")).href,
    emptyFolder: join(import.meta.dirname, "empty-page"),
    awaited: { selector: "main [role=button], main button", text: "ADD", answer: "[role=dialog]" },
  });

if (process.argv[1] === import.meta.filename) console.log(await measureSite());
