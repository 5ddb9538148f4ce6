import { defineConfig } from "vite";
import { quickStart } from "../../preview/quick-start";
import { shared } from "../../preview/vite.config";

/** Builds the empty app and the empty page, and preloads their code, as the real ones do. */
export default defineConfig({
  ...shared,
  plugins: [quickStart(["empty-app/app.tsx", "empty-page/page.tsx"])],
});
