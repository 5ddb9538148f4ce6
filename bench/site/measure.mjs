import { join } from "node:path";
import { compareStarts } from "../start/compare-starts.mjs";

/**
 * Times the way from opening a page of the web site until the guest can press something on it, and
 * that of an empty page with React and the same kit.
 */
export const measureSite = ({ path = "/home", runs = 15 } = {}) =>
  compareStarts({
    runs,
    toAddress: (url) => new URL(path, url.replace("//localhost", "//pq.localhost")).href,
    emptyFolder: join(import.meta.dirname, "empty-page"),
    awaited: { selector: "main a, main button, main [role=button], main input", text: "" },
  });

if (process.argv[1] === import.meta.filename) {
  console.log(await measureSite({ path: process.argv[2] }));
}
