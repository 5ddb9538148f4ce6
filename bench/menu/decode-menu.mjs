import { createServer } from "vite";

/**
 * Times how long the app takes to parse a menu's JSON, and then to decode it. Returns the number of
 * dishes, the medians in milliseconds, and their ratio.
 */
export async function measureMenuDecoding({ runs = 200 } = {}) {
  // "production" turns off the libraries' development checks.
  process.env.NODE_ENV ??= "production";
  const vite = await createServer({
    configFile: `${import.meta.dirname}/../../vitest.config.ts`,
    logLevel: "error",
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, watch: null },
  });
  try {
    const { measure } = await vite.ssrLoadModule("/bench/menu/decoding.ts");
    return await measure(runs);
  } finally {
    await vite.close();
  }
}

if (process.argv[1] === import.meta.filename) console.log(await measureMenuDecoding());
