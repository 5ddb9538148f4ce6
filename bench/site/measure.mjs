import { join } from "node:path";
import { compareStarts } from "../start/compare-starts.mjs";

/**
 * Times the way from opening the site's menu until a dish's "ADD" has answered, which takes the
 * stores and the services' menu, and that of an empty page with React and the same kit until its
 * button has. Both open a dialog. The processor is slowed, the network isn't.
 */
export const measureSite = ({ runs = 15 } = {}) =>
  compareStarts({
    runs,
    toAddress: (url) => new URL("/menu", url.replace("//localhost", "//pq.localhost")).href,
    emptyFolder: join(import.meta.dirname, "empty-page"),
    awaited: { selector: "main [role=button], main button", text: "ADD", answer: "[role=dialog]" },
  });

if (process.argv[1] === import.meta.filename) console.log(await measureSite());
