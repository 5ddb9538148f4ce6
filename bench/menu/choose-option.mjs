import { tsImport } from "tsx/esm/api";

/**
 * Measures the choice of one option of a dish with 1,200 options. Returns how many of the dish's
 * records are replaced, and the milliseconds of the choice and of creating all records.
 */
export async function measureChoice({ runs = 200 } = {}) {
  const { measure } = await tsImport("./choosing.ts", import.meta.url);
  return measure(runs);
}

if (process.argv[1] === import.meta.filename) console.log(await measureChoice());
