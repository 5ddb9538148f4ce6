import { afterRender } from "vornix/foundation/timing";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";
import { DataLayer } from "../../screens/start/data-layer";
import { BackCloses } from "./back-closes";

// These load with the stores, because the page shows them as soon as it has the stores.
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
