/** What `npm start` leaves running. */
import { spawn } from "node:child_process";
import { once } from "node:events";
import { constants, setPriority } from "node:os";
import { join } from "node:path";
import { createSandbox } from "../sandbox/sandbox";
import { serve, serveWhileDrawing } from "./serve";

serve(createSandbox(), Number(process.env.PORT ?? 8080)).then(({ url, port }) => {
  console.log(`
  The app is at ${url}
  Another brand: ${url}/?brand=DZ
  The web site is at http://pq.localhost:${port}
  Another brand: http://dz.localhost:${port}
`);
});

// Pictures are drawn while the app runs, which comes first.
const drawing = spawn(process.execPath, [join(import.meta.dirname, "draw-assets/main.mjs")]);
if (drawing.pid) setPriority(drawing.pid, constants.priority.PRIORITY_LOW);
void serveWhileDrawing(once(drawing, "exit"));
process.on("exit", () => drawing.kill());
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => process.exit());
