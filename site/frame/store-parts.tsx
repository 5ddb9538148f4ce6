import { afterDrawing } from "vornix/foundation/timing";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";
import { DataLayer } from "../../screens/start/data-layer";
import { BackCloses } from "./back-closes";

// For the header, which asks for it as soon as the stores are ready.
export { HeaderControls } from "vornix/features/header/web/header-controls";
export { Connection } from "vornix/features/web/connection";

/** Most pages open with nothing to tell, so this comes after them. */
const Notices = lazyDialog(async () => {
  await afterDrawing();
  return (await import("./notices")).Notices;
});

/** What accompanies every page. */
export const PageExtras = () => (
  <>
    <BackCloses />
    <Notices />
    <DataLayer />
  </>
);
