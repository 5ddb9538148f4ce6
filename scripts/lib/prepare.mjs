import "./check-node.mjs";
import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";

export const root = join(import.meta.dirname, "../..");

/** Runs a command in the project's folder; with `quiet`, its output is shown only if it fails. */
export function run(command, args, { quiet = false, env = {} } = {}) {
  const result = spawnSync(command, args, {
    cwd: root,
    stdio: quiet ? "pipe" : "inherit",
    env: { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", ...env },
    maxBuffer: 1e9,
  });
  if (quiet && result.status !== 0) process.stderr.write(`${result.stdout}${result.stderr}`);
  return result.status === 0;
}

/** Returns the path of a command that npm installed. */
export const bin = (name) => join(root, "node_modules/.bin", name);

const hash = (text) => createHash("sha256").update(text).digest("hex");

/** Does the work if `state` has changed since it last succeeded. Returns false if the work fails. */
export function runIfChanged(stampFile, state, work) {
  const stamp = join(root, stampFile);
  const wanted = hash(state);
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === wanted) return true;
  if (!work()) return false;
  mkdirSync(dirname(stamp), { recursive: true });
  writeFileSync(stamp, wanted);
  return true;
}

function* filesBelow(folder) {
  for (const entry of readdirSync(join(root, folder), { withFileTypes: true })) {
    const path = `${folder}/${entry.name}`;
    if (entry.isDirectory()) yield* filesBelow(path);
    else yield path;
  }
}

/**
 * True for files that can change without a new build: tests, and pictures, which the server sends
 * from their folder.
 */
const isLeftOut = (path) => /\.test\.tsx?$|\/assets\/pictures\//.test(path);

/** Returns a text that changes with the code at these paths. */
export const stateOf = (...paths) =>
  paths
    .filter((path) => existsSync(join(root, path)))
    .flatMap((path) => (statSync(join(root, path)).isDirectory() ? [...filesBelow(path)] : [path]))
    .filter((path) => !isLeftOut(path))
    .map((path) => {
      const { mtimeMs, size } = statSync(join(root, path));
      return `${path} ${mtimeMs} ${size}`;
    })
    .join("\n");

const packagesOf = (lockFile) => {
  const path = join(root, lockFile);
  return existsSync(path) ? JSON.parse(readFileSync(path, "utf8")).packages : {};
};

/**
 * True if all packages, apart from optional ones, are installed in the version of the lock file.
 */
function isInstalled() {
  const there = packagesOf("node_modules/.package-lock.json");
  return Object.entries(packagesOf("package-lock.json")).every(
    ([path, { version, optional }]) => path === "" || optional || there[path]?.version === version,
  );
}

/** Installs the packages if they are missing or differ from the lock file. */
export function install() {
  if (isInstalled()) return;
  console.log("Installing packages …");
  if (!run("npm", ["ci", "--no-audit", "--no-fund"], { quiet: true }))
    fail("The packages could not be installed.");
}

export const code = ["App.tsx", "libs", "screens", "components", "navigation", "platform"];
const settings = ["environment", "preview", "package-lock.json"];

/** Builds the preview or the web site if the code has changed since the last build. */
function build(name, folder, more = [], finish = () => true) {
  const done = runIfChanged(`dist/${folder}/.built`, stateOf(...code, ...settings, ...more), () => {
    console.log(`Building ${name} …`);
    // Without this, builds that the browser tests start wouldn't be production builds.
    const env = { NODE_ENV: "production" };
    const vite = ["build", "--config", `${folder}/vite.config.ts`];
    return run(bin("vite"), vite, { quiet: true, env }) && finish();
  });
  if (!done) fail(`Could not build ${name}.`);
}

export const buildPreview = () => build("the preview", "preview");

export const buildSite = () =>
  build(
    "the web site",
    "site",
    // The prerendered pages contain the sandbox's responses.
    ["site", "sandbox"],
    () =>
      run(process.execPath, ["--import", "tsx", "site/prerender/write-pages.ts"]) &&
      run(process.execPath, ["scripts/lib/pack.mjs", "dist/site"]),
  );

/** @returns {never} */
export function fail(message) {
  console.error(message);
  process.exit(1);
}
