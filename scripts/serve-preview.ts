/** What `npm start` leaves running. */
import { createSandbox } from "../sandbox/sandbox";
import { serve } from "./serve";

serve(createSandbox(), Number(process.env.PORT ?? 8080)).then(({ url }) => {
  console.log(`\n  The app is at ${url}\n  Another brand: ${url}/?brand=DZ\n`);
});
