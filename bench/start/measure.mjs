import { join } from "node:path";
import { newGuest, returningGuest } from "../serve-app.mjs";
import { compareStarts } from "./compare-starts.mjs";

const emptyFolder = join(import.meta.dirname, "empty-app");
const tab = { selector: "[role=tab], [role=button], a", text: "Menu" };

/** Times the preview's start until a new guest's first screen, and the start of an empty app. */
export const measureFirstScreen = ({ runs = 15 } = {}) =>
  compareStarts({
    runs,
    emptyFolder,
    stored: newGuest,
    awaited: { selector: "[role=button]", text: "GET STARTED" },
    awaitedInEmpty: tab,
  });

/**
 * Times the preview's start for a returning guest until a tab can be used, and the start of an
 * empty app.
 */
export const measureStart = ({ runs = 15 } = {}) =>
  compareStarts({ runs, emptyFolder, stored: returningGuest, returns: true, awaited: tab });

if (process.argv[1] === import.meta.filename) {
  console.log(await measureFirstScreen(), await measureStart());
}
