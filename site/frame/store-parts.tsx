import { afterRender } from "vornix/foundation/timing";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";
import { DataLayer } from "../../screens/start/data-layer";
import { BackCloses } from "./back-closes";

// The page shows these as soon as it has the stores, so they load together.
export { HeaderControls } from "vornix/features/header/web/header-controls";
export { Connection } from "vornix/features/web/connection";

const Notices = lazyDialog(async () => {
  await afterRender();
  return (await import("./notices")).Notices;
});

export const PageExtras = () => (
  <>
    <BackCloses />
    <Notices />
    <DataLayer />
  </>
);
