import { join } from "node:path";
import { compareStarts } from "../start/compare-starts.mjs";

/**
 * Compares the site's menu with an empty page. Each is timed from its opening until a press on
 * "ADD" has opened a dialog.
 */
export const measureSite = ({ runs = 15 } = {}) =>
  compareStarts({
    runs,
    toAddress: (url) => new URL("/menu", url.replace("//localhost", "//pq.localhost")).href,
    emptyFolder: join(import.meta.dirname, "empty-page"),
    awaited: { selector: "main [role=button], main button", text: "ADD", answer: "[role=dialog]" },
  });

if (process.argv[1] === import.meta.filename) console.log(await measureSite());
