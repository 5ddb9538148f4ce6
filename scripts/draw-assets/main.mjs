/**
 * Draws the app's pictures and icons into `libs/vornix/src/assets/generated/`. What was drawn from
 * the same tables and code before is left alone, so a second run takes no time. It can be stopped
 * at any moment; the next run goes on where it was.
 *
 *     node scripts/draw-assets/main.mjs         # all brands
 *     node scripts/draw-assets/main.mjs PQ DZ   # only these, in a fraction of the time
 *     node scripts/draw-assets/main.mjs --modules   # what the code needs to be built: no pictures
 */
import { createHash } from "node:crypto";
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from "node:fs";
import { availableParallelism } from "node:os";
import { dirname, join } from "node:path";
import { Worker } from "node:worker_threads";
import { brands, sharedBrands } from "./brands.mjs";

const here = import.meta.dirname;
const generated = join(here, "../../libs/vornix/src/assets/generated");

const foodCode = ["relief", "food", "webp.mjs"];
const allCode = [...foodCode, "png.mjs", "icons", "pictures", "brands.mjs", "contents.mjs"];

/** What is drawn together, and the code that it depends on. */
const siteCode = [...allCode, "site"];
const options = process.argv.slice(2);
const chosen = options.map((code) => sharedBrands[code] ?? code);
const modules = ["modules", siteCode];
const ofBrands = Object.keys(brands)
  .filter((code) => !chosen.length || chosen.includes(code))
  .flatMap((code) => [
    [code, allCode],
    [`site ${code}`, siteCode],
  ]);
/** Most begin with the first brand, and see its home screen before any dish. */
const pictures = [
  ["common", allCode],
  ...ofBrands.slice(0, 2),
  ["food", foodCode],
  ...ofBrands.slice(2),
];
const groups = options.includes("--modules") ? [modules] : [modules, ...pictures];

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

/** Puts a file in its place in one go, for another run may be reading or writing it just now. */
const write = (file, content) => {
  const path = join(generated, file);
  const draft = `${path}.${process.pid}`;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(draft, content);
  renameSync(draft, path);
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

const missing = [];
const begun = [];
for (const [name, code] of groups) {
  const state = fingerprint(code);
  const stamp = join(generated, `.${name}`);
  const before = existsSync(stamp) ? readFileSync(stamp, "utf8") : "";
  if (before === `${state} done`) continue;
  const { listModules, listPictures } = await import("./contents.mjs");
  const listed = listPictures(name);
  if (before !== state)
    for (const { file } of listed) rmSync(join(generated, file), { force: true });
  write(`.${name}`, state);
  begun.push([`.${name}`, `${state} done`]);
  if (name === "modules")
    for (const [file, content] of Object.entries(listModules())) write(file, content);
  missing.push(...listed.filter(({ file }) => !existsSync(join(generated, file))));
}

/** What the first brand's app begins with, which most people open while the others are drawn. */
const isOfWelcome = ({ file }) =>
  /\/(PQ\/(splash|mobile-onboarding-screen)|common\/(background|linen)-texture)/.test(file);
missing.sort((one, other) => isOfWelcome(other) - isOfWelcome(one));

if (missing.length) console.log(`Drawing ${missing.length} pictures …`);
await drawAll(missing);
for (const [stamp, state] of begun) write(stamp, state);
