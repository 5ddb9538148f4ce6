import { join } from "node:path";
import { returningGuest } from "../serve-app.mjs";
import { compareStarts } from "./compare-starts.mjs";

/**
 * Times the way from opening the preview to its first usable tab, and that of an empty app with
 * the same navigation.
 */
export const measureStart = ({ runs = 15 } = {}) =>
  compareStarts({
    runs,
    emptyFolder: join(import.meta.dirname, "empty-app"),
    stored: returningGuest,
    awaited: { selector: "[role=tab], [role=button], a", text: "Menu" },
  });

if (process.argv[1] === import.meta.filename) console.log(await measureStart());
