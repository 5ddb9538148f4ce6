/**
 * Draws the app's pictures and icons into `libs/vornix/src/assets/generated/`. What was drawn from
 * the same tables and code before is left alone, so a second run takes no time. It can be stopped
 * at any moment; the next run goes on where it was.
 */
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { dirname, join } from "node:path";
import { Worker } from "node:worker_threads";

const here = import.meta.dirname;
const generated = join(here, "../../libs/vornix/src/assets/generated");

/** What is drawn together, and the code that it depends on. */
const groups = {
  icons: { code: ["icons", "brands.mjs", "pictures/picture-table.mjs"] },
  food: { code: ["relief", "food", "png.mjs"] },
  brands: { code: ["relief", "food", "icons", "pictures", "brands.mjs", "png.mjs"] },
};

function* filesOf(path) {
  if (/\.mjs$/.test(path)) yield path;
  else for (const name of readdirSync(join(here, path)).sort()) yield* filesOf(`${path}/${name}`);
}

function fingerprint(code) {
  const hash = createHash("sha256");
  for (const path of code)
    for (const file of filesOf(path)) hash.update(file).update(readFileSync(join(here, file)));
  return hash.digest("hex");
}

const write = (file, content) => {
  const path = join(generated, file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
};

/** Shares the pictures among the processors. */
function drawAll(jobs) {
  const waiting = [...jobs];
  const draw = (finish, fail) => {
    const worker = new Worker(join(here, "worker.mjs"));
    const next = () => {
      const job = waiting.shift();
      if (job) return worker.postMessage(job);
      worker.terminate();
      return finish();
    };
    worker.on("message", ({ file, picture }) => {
      write(file, picture);
      next();
    });
    worker.on("error", fail);
    next();
  };
  const count = Math.min(availableParallelism(), jobs.length);
  return Promise.all(Array.from({ length: count }, () => new Promise(draw)));
}

for (const [name, { code }] of Object.entries(groups)) {
  const state = fingerprint(code);
  const stamp = join(generated, `.${name}`);
  const before = existsSync(stamp) ? readFileSync(stamp, "utf8") : "";
  if (before === `${state} done`) continue;
  const { listFiles, listPictures } = await import("./contents.mjs");
  const pictures = listPictures(name);
  if (before !== state)
    for (const { file } of pictures) rmSync(join(generated, file), { force: true });
  write(`.${name}`, state);
  for (const [file, content] of Object.entries(await listFiles(name))) write(file, content);
  const missing = pictures.filter(({ file }) => !existsSync(join(generated, file)));
  if (missing.length) console.log(`Drawing ${missing.length} pictures …`);
  await drawAll(missing);
  write(`.${name}`, `${state} done`);
}
