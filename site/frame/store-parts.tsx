import { lazy, Suspense } from "react";
import { DataLayer } from "../../screens/start/data-layer";

export { Connection } from "./connection";
export { SiteHeader } from "./site-header";

/** Most pages open with nothing to tell, so this comes after them. */
const Notices = lazy(async () => ({ default: (await import("./notices")).Notices }));

/** What accompanies every page. */
export const Surroundings = () => (
  <>
    <Suspense>
      <Notices />
    </Suspense>
    <DataLayer />
  </>
);
