import { defineConfig } from "vitest/config";
import { define, esbuild, resolve } from "./libs/vornix/vite.mjs";

export default defineConfig({
  define,
  esbuild,
  // Other builds of the packages would bypass the alias and load the phone's `react-native`.
  resolve: { ...resolve, mainFields: ["module", "main"] },
  test: {
    include: [
      "{libs,screens,components,navigation,platform,environment,sandbox,scripts,site}/**/*.test.{ts,tsx}",
    ],
    environment: "node",
    // Tests can take much longer on a busy machine.
    testTimeout: 60_000,
    hookTimeout: 30_000,
    setupFiles: ["./scripts/test-setup.ts"],
    server: { deps: { inline: [/react-native/, /expo/, /@react-navigation/, /@gorhom/] } },
  },
});
