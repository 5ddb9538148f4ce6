/** The server of `npm start`. */
import { createSandbox } from "../sandbox/sandbox";
import { serve } from "./serve";

// Prints the port that `serve` returns, because it tries the next one while a port is taken.
serve(createSandbox(), Number(process.env.PORT ?? 8080)).then(({ url, port }) => {
  console.log(`
  The app is at ${url}
  Another brand: ${url}/?brand=DZ
  The web site is at http://pq.localhost:${port}
  Another brand: http://dz.localhost:${port}
`);
});
