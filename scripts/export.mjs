/** Exports the bundles of both platforms, and checks that both native projects can be generated. */
import { rmSync } from "node:fs";
import { join } from "node:path";
import { bin, fail, install, root, run } from "./lib/prepare.mjs";

install();

for (const platform of ["ios", "android"]) {
  const exported = run(bin("expo"), [
    "export",
    "--platform",
    platform,
    "--output-dir",
    `dist/${platform}`,
    "--source-maps",
  ]);
  if (!exported) fail(`The ${platform} bundle can't be built.`);
}

const generated = run(bin("expo"), ["prebuild", "--no-install", "--clean"]);
for (const folder of ["ios", "android"])
  rmSync(join(root, folder), { recursive: true, force: true });
if (!generated) fail("The native projects can't be generated.");
