import { join } from "node:path";
import { newGuest, returningGuest } from "../serve-app.mjs";
import { compareStarts } from "./compare-starts.mjs";

const emptyFolder = join(import.meta.dirname, "empty-app");
const tab = { selector: "[role=tab], [role=button], a", text: "Menu" };

/**
 * Times the way from opening the preview to its first screen, which welcomes a new guest, and that
 * of an empty app with the same navigation to its own.
 */
export const measureFirstScreen = ({ runs = 15 } = {}) =>
  compareStarts({
    runs,
    emptyFolder,
    stored: newGuest,
    awaited: { selector: "[role=button]", text: "GET STARTED" },
    awaitedInEmpty: tab,
  });

/** The same for a guest who has used the app before, to the first tab that can be used. */
export const measureStart = ({ runs = 15 } = {}) =>
  compareStarts({ runs, emptyFolder, stored: returningGuest, returns: true, awaited: tab });

if (process.argv[1] === import.meta.filename) {
  console.log(await measureFirstScreen(), await measureStart());
}
