/** Compresses the text files in a folder, so that the server doesn't have to. */
import { readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { promisify } from "node:util";
import { brotliCompress } from "node:zlib";

const pack = promisify(brotliCompress);

const folder = process.argv[2];
const files = readdirSync(folder, { recursive: true })
  .map((file) => join(folder, file))
  .filter((file) => /\.(m?js|css|html)$/.test(file) && statSync(file).size > 500);
await Promise.all(
  files.map(async (file) => writeFileSync(`${file}.br`, await pack(readFileSync(file)))),
);
