/**
 * `npm test`: types, lint, unit and component tests, browser tests, and one line that counts.
 * `npm test cart` runs only the unit tests with that word in their path.
 */
import { existsSync, readFileSync, rmSync } from "node:fs";
import { join, relative } from "node:path";
import { chromium } from "./lib/chromium.mjs";
import { bin, drawAssets, install, root, run, runNode } from "./lib/prepare.mjs";

install();

const words = process.argv.slice(2);
if (words.length) {
  // Those play hundreds of orders.
  const isDone = run(bin("vitest"), ["run", "--exclude", "**/*.simulation.test.ts", ...words]);
  process.exit(isDone ? 0 : 1);
}

drawAssets();

let passed = 0;
const failures = [];

function check(name, succeeded) {
  console.log(`${succeeded ? "✓" : "✗"} ${name}`);
  if (succeeded) passed += 1;
  else failures.push(name);
}

check("types", run(bin("tsc"), []));
check("lint", run(bin("biome"), ["check", "--error-on-warnings"]));
check("imports", runNode("scripts/check-imports.mjs"));

/** What failed in a file; one that couldn't be loaded has no tests to name. */
function failuresOf({ name, status, assertionResults }) {
  const file = relative(root, name);
  const failed = assertionResults.filter((test) => test.status === "failed");
  if (!failed.length && status === "failed") return [file];
  return failed.map(({ fullName }) => `${file}: ${fullName}`);
}

function runTests(name, config, env = {}) {
  const report = join(root, `artefacts/${name}.json`);
  rmSync(report, { force: true });
  const succeeded = run(
    bin("vitest"),
    ["run", "--config", config, "--reporter=default", "--reporter=json", `--outputFile=${report}`],
    { env },
  );
  const result = existsSync(report) && JSON.parse(readFileSync(report, "utf8"));
  const failed = result ? result.testResults.flatMap(failuresOf) : [];
  passed += result ? result.numPassedTests : 0;
  failures.push(...failed);
  // An error outside of all tests fails the run as well.
  if (!succeeded && !failed.length) failures.push(`${name} tests`);
}

runTests("unit", "vitest.config.ts");
runTests("browser", "e2e/vitest.config.ts", { CHROMIUM_PATH: chromium() });

if (failures.length) console.log(`\nFailed:\n${failures.join("\n")}`);
console.log(`\n${passed} passed, ${failures.length} failed`);
process.exit(failures.length ? 1 : 0);
