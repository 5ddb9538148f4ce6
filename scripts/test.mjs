/**
 * `npm test`: types, lint, imports, unit and component tests, browser tests, and a summary.
 * `npm test cart` runs only the unit tests with that word in their path, and `npm test e2e/site-cart`
 * the browser tests. `npm run check` runs only types, lint and imports.
 */
import { existsSync, readFileSync, rmSync } from "node:fs";
import { join, relative } from "node:path";
import { bin, install, root, run } from "./lib/prepare.mjs";

const browserTests = "e2e/vitest.config.ts";

install();

const words = process.argv.slice(2);
const isCheck = words[0] === "--check";
if (words.length && !isCheck) {
  const journeys = words.filter((word) => word.includes("e2e/"));
  const others = words.filter((word) => !journeys.includes(word));
  // Simulations play hundreds of orders, so they run only with all tests.
  const areUnitsFine =
    !others.length || run(bin("vitest"), ["run", "--exclude", "**/*.simulation.test.*", ...others]);
  const areJourneysFine =
    !journeys.length || run(bin("vitest"), ["run", "--config", browserTests, ...journeys]);
  process.exit(areUnitsFine && areJourneysFine ? 0 : 1);
}

let passed = 0;
const failures = [];

function check(name, succeeded) {
  console.log(`${succeeded ? "✓" : "✗"} ${name}`);
  if (succeeded) passed += 1;
  else failures.push(name);
}

check("types", run(bin("tsc"), []));
check("lint", run(bin("biome"), ["check", "--error-on-warnings"]));
check("imports", run(process.execPath, ["--import", "tsx", "scripts/check-imports.ts"]));

/** Returns the failed tests of a file, or only its path if it couldn't be loaded. */
function failuresOf({ name, status, assertionResults }) {
  const file = relative(root, name);
  const failed = assertionResults.filter((test) => test.status === "failed");
  if (!failed.length && status === "failed") return [file];
  return failed.map(({ fullName }) => `${file}: ${fullName}`);
}

function runTests(name, config) {
  const report = join(root, `artefacts/${name}.json`);
  rmSync(report, { force: true });
  const succeeded = run(bin("vitest"), [
    "run",
    "--config",
    config,
    "--reporter=default",
    "--reporter=json",
    `--outputFile=${report}`,
  ]);
  const result = existsSync(report) && JSON.parse(readFileSync(report, "utf8"));
  const failed = result ? result.testResults.flatMap(failuresOf) : [];
  passed += result ? result.numPassedTests : 0;
  failures.push(...failed);
  // An error outside of all tests fails the run as well.
  if (!succeeded && !failed.length) failures.push(`${name} tests`);
}

if (!isCheck) {
  runTests("unit", "vitest.config.ts");
  runTests("browser", browserTests);
}

if (failures.length) console.log(`\nFailed:\n${failures.join("\n")}`);
console.log(`\n${passed} passed, ${failures.length} failed`);
process.exit(failures.length ? 1 : 0);
