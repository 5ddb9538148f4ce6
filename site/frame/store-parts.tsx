import { loadDialogLater } from "vornix/widgets/layout/load-dialog-later";
import { DataLayer } from "../../screens/start/data-layer";

export { Connection } from "./connection";
export { SiteHeader } from "./site-header";

/** Most pages open with nothing to tell, so this comes after them. */
const Notices = loadDialogLater(async () => (await import("./notices")).Notices);

/** What accompanies every page. */
export const Surroundings = () => (
  <>
    <Notices />
    <DataLayer />
  </>
);
