import { readdirSync, readFileSync, renameSync, rmSync } from "node:fs";
import { SourceMap } from "node:module";
import { join, relative } from "node:path";
import { getConfig } from "expo/config";
import { build as viteBuild } from "vite";
import { bin, code, fail, root, run, runIfChanged, stateOf } from "../lib/prepare.mjs";

interface Target {
  platform: "android" | "ios";
  brand: string;
}

const settings = () =>
  Object.entries(process.env).filter(([name]) => /^(APP|API|ENVIRONMENT|DEEP)_/.test(name));

/**
 * Bundles the app as for a phone, if the code or the settings have changed. Returns the bundle's
 * path.
 */
export function bundleApp({ platform, brand }: Target): string {
  const folder = `dist/phone-engine/${platform}-${brand}`;
  const sources = stateOf(
    ...code,
    "environment",
    "index.ts",
    "package-lock.json",
    "metro.config.js",
  );
  const done = runIfChanged(`${folder}/.built`, `${sources}${JSON.stringify(settings())}`, () => {
    console.log(`Bundling ${brand} for ${platform} …`);
    const exported = run(
      bin("expo"),
      [
        ...["export", "--platform", platform, "--output-dir", folder],
        ...["--no-bytecode", "--no-minify", "--source-maps"],
      ],
      {
        quiet: true,
        env: {
          APP_CONCEPT_CODE: brand,
          EXPO_OVERRIDE_METRO_CONFIG: join(import.meta.dirname, "metro.config.js"),
        },
      },
    );
    if (!exported) return false;
    const scripts = join(root, folder, "_expo/static/js", platform);
    const script = readdirSync(scripts).find((name) => name.endsWith(".js"));
    renameSync(join(scripts, `${script}`), join(root, folder, "bundle.js"));
    renameSync(join(scripts, `${script}.map`), join(root, folder, "bundle.js.map"));
    for (const unused of ["_expo", "assets"])
      rmSync(join(root, folder, unused), { recursive: true, force: true });
    return true;
  });
  if (!done) fail("The bundle can't be built.");
  return join(root, folder, "bundle.js");
}

/** Bundles the stand-ins for the native side. Returns the bundle's path. */
export async function bundleNative(): Promise<string> {
  const outDir = join(root, "dist/phone-engine/native");
  await viteBuild({
    configFile: false,
    logLevel: "warn",
    build: {
      outDir,
      minify: false,
      target: "es2020",
      lib: {
        entry: join(import.meta.dirname, "native/main.ts"),
        formats: ["iife"],
        name: "native",
        fileName: () => "native.js",
      },
    },
  });
  return join(outDir, "native.js");
}

/** Returns the app's public configuration, as native builds contain it. */
export function readManifest({ brand }: Target, sandboxAddress: string) {
  Object.assign(process.env, { APP_CONCEPT_CODE: brand, SANDBOX_ADDRESS: sandboxAddress });
  return getConfig(root, { isPublicConfig: true }).exp;
}

/**
 * Returns a function that maps a stack to places in the source. It leaves out places in packages
 * unless there are no others.
 */
export function sourcePlaces(bundle: string) {
  let map: SourceMap | undefined;
  return (stack = "") => {
    map ??= new SourceMap(JSON.parse(readFileSync(`${bundle}.map`, "utf8")));
    const places: string[] = [];
    for (const [, line, column] of stack.matchAll(/at (?!global ).*bundle\.js:(\d+):(\d+)/g)) {
      const entry = map.findEntry(Number(line) - 1, Number(column) - 1);
      if (!("originalSource" in entry)) continue;
      const path = entry.originalSource.replace(/^\/+/, "/");
      const inProject = path.startsWith(root) ? relative(root, path) : path.slice(1);
      places.push(`${inProject}:${entry.originalLine + 1}`);
    }
    const own = places.filter((place) => !place.includes("node_modules/"));
    return [...new Set(own.length ? own : places)].slice(0, 6);
  };
}
