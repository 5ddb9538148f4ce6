import { createServer } from "vite";

/**
 * Times what the app does with the JSON of a long menu, until its items can be listed and searched,
 * against the mere parsing of that JSON. Returns the median of each in milliseconds, and how many
 * times as long the first takes.
 */
export async function measureMenuDecoding({ runs = 200 } = {}) {
  // Without the libraries' development checks, as in production.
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
