import { loadLater } from "vornix/widgets/layout/load-later";
import { DataLayer } from "../../screens/start/data-layer";

export { Connection } from "./connection";
export { SiteHeader } from "./site-header";

/** Most pages open with nothing to tell, so this comes after them. */
const Notices = loadLater(async () => (await import("./notices")).Notices);

/** What accompanies every page. */
export const Surroundings = () => (
  <>
    <Notices />
    <DataLayer />
  </>
);
