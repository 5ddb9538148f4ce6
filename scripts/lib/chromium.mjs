import { existsSync, readFileSync } from "node:fs";
import { delimiter, join } from "node:path";
import { fail, run } from "./prepare.mjs";

/** The headless shell comes first, because the browser tests run faster with it. */
const names = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "chrome",
];
const macApplications = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
];

function find() {
  const folders = (process.env.PATH ?? "").split(delimiter);
  const onPath = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [process.env.CHROMIUM_PATH, ...onPath, ...macApplications].find(
    (path) => path && existsSync(path),
  );
}

const isDebianRoot = () =>
  process.getuid?.() === 0 &&
  existsSync("/etc/os-release") &&
  /^ID(_LIKE)?=.*debian/m.test(readFileSync("/etc/os-release", "utf8"));

/** Returns the path of Chromium. Installs it if none is found and root runs this on Debian. */
export function chromium() {
  const found = find();
  if (found) return found;
  if (isDebianRoot()) {
    console.log("Installing Chromium …");
    const environment = { quiet: true, env: { DEBIAN_FRONTEND: "noninteractive" } };
    run("apt-get", ["update", "-qq"], environment);
    const installs = (name) => run("apt-get", ["install", "-y", "-qq", name], environment);
    // Older systems have only the whole browser.
    installs("chromium-headless-shell") || installs("chromium");
  }
  return (
    find() ??
    fail("Install Chromium or Chrome, or name its path in CHROMIUM_PATH, to run the browser tests.")
  );
}
