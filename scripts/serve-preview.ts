/** What `npm start` leaves running. */
import { spawn } from "node:child_process";
import { once } from "node:events";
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

// The first brand's pictures are there; those of the others are drawn while the app runs.
const drawing = spawn(process.execPath, [join(import.meta.dirname, "draw-assets/main.mjs")]);
void serveWhileDrawing(once(drawing, "exit"));
process.on("exit", () => drawing.kill());
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => process.exit());
