import { join } from "node:path";
import { compareStarts } from "../start/compare-starts.mjs";

/**
 * Compares the site's menu with an empty page: the work of the main thread from the page's opening
 * until a press on "ADD" has opened a dialog. The time would also depend on the machine's other
 * processors, because the menu waits for much that runs there, and the empty page for little.
 */
export const measureSite = ({ runs = 15 } = {}) =>
  compareStarts({
    runs,
    toAddress: (url) => new URL("/menu", url.replace("//localhost", "//pq.localhost")).href,
    emptyFolder: join(import.meta.dirname, "empty-page"),
    awaited: { selector: "main [role=button], main button", text: "ADD", answer: "[role=dialog]" },
  });

if (process.argv[1] === import.meta.filename) console.log(await measureSite());
