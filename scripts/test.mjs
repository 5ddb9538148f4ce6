/** `npm test`: types, lint, unit and component tests, browser tests, and one line that counts. */
import { existsSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { chromium } from "./lib/chromium.mjs";
import { bin, drawAssets, install, root, run, runNode } from "./lib/prepare.mjs";

install();
drawAssets();

let passed = 0;
let failed = 0;

function check(name, succeeded) {
  console.log(`${succeeded ? "✓" : "✗"} ${name}`);
  if (succeeded) passed += 1;
  else failed += 1;
}

check("types", run(bin("tsc"), []));
check("lint", run(bin("biome"), ["check", "--error-on-warnings"]));
check("imports", runNode("scripts/check-imports.mjs"));

function runTests(name, config, env = {}) {
  const report = join(root, `artefacts/${name}.json`);
  rmSync(report, { force: true });
  const succeeded = run(
    bin("vitest"),
    ["run", "--config", config, "--reporter=default", "--reporter=json", `--outputFile=${report}`],
    { env },
  );
  const result = existsSync(report) && JSON.parse(readFileSync(report, "utf8"));
  passed += result ? result.numPassedTests : 0;
  // A run that fails without a failed test (a file that can't be loaded, say) counts as one.
  failed += result?.numFailedTests || (succeeded ? 0 : 1);
}

runTests("unit", "vitest.config.ts");
runTests("browser", "e2e/vitest.config.ts", { CHROMIUM_PATH: chromium() });

console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
