/** Ends the command with a clear message if it can't run with this version of Node.js. */
import { readFileSync } from "node:fs";

const { engines } = JSON.parse(
  readFileSync(new URL("../../package.json", import.meta.url), "utf8"),
);
const running = process.versions.node;

/** True if this Node.js fits one alternative of `engines`, such as "^20.19.4" or ">=24.3.0". */
function fits(range) {
  const least = range.replace(/^\D+/, "");
  const isNewEnough = running.localeCompare(least, "en", { numeric: true }) >= 0;
  const isSameLine = running.split(".")[0] === least.split(".")[0];
  return isNewEnough && (isSameLine || range.startsWith(">="));
}

if (!engines.node.split(" || ").some(fits)) {
  console.error(`This is Node.js ${running}. The project needs one of: ${engines.node}`);
  process.exit(1);
}
