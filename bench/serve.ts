/** Serves the app, the web site and the sandbox for the measurements. */
import { createSandbox } from "../sandbox/sandbox";
import { serve } from "../scripts/serve";

void serve(createSandbox(), 8280).then(({ url }) => process.send?.(url));
process.on("disconnect", () => process.exit());
