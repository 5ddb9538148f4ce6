import { defineConfig } from "vite";
import { quickStart } from "../../preview/quick-start";
import { shared } from "../../preview/vite.config";

/** For the empty app and the empty page, which get the same help at their start as the real ones. */
export default defineConfig({
  ...shared,
  plugins: [quickStart(["empty-app/app.tsx", "empty-page/page.tsx"])],
});
