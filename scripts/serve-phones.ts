/** The sandbox services for phones, beside `npm run ios` and `npm run android`. */
import { createSandbox } from "../sandbox/sandbox";
import { serve } from "./serve";

void serve(createSandbox(), 8090, "0.0.0.0").then(({ port }) => process.send?.(port));
process.on("disconnect", () => process.exit());
