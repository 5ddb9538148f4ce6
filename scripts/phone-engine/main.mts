/** Runs the app's phone bundle in the phones' JavaScript engine, without a phone: see README.md. */
import { spawn } from "node:child_process";
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { createSandbox } from "../../sandbox/sandbox";
import { fail } from "../lib/prepare.mjs";
import { bundleApp, bundleNative, readManifest, sourcePlaces } from "./bundle";
import type { FromPhone, PhoneSettings, Problem, StepResult, ToPhone } from "./messages";
import { readOptions, type Step } from "./options";
import { connectTo } from "./requests";

/** The time zone of the simulated phone. */
process.env.TZ = "America/New_York";

const timeLimit = 60_000;

const options = readOptions(process.argv.slice(2));
const { platform, brand, now, steps, verbose } = options;
if (process.platform !== "linux" || process.arch !== "x64") {
  console.log("Left out: this build of the phones' engine needs Linux on x86-64.");
  process.exit();
}

const bundle = bundleApp(options);
const native = await bundleNative();
const sandbox = await createSandbox({ now }).listen();
const manifest = readManifest(options, sandbox.url);
const request = connectTo(sandbox.url, verbose);
const readPlaces = sourcePlaces(bundle);

const problems = new Set<string>();
const missing = new Set<string>();

/** Prints a problem once: the same error often arrives from the log and from React Native. */
function report({ kind, text, stack }: Problem) {
  const [line] = text.split("\n\nThis error is located at:");
  const places = readPlaces(stack).map((place) => `\n      at ${place}`);
  const message = `${line.slice(0, 1000)}${places.join("")}`;
  if (!problems.has(message)) console.log(`  ! ${kind}: ${message}`);
  problems.add(message);
}

/** The stored contact details of a guest who has ordered before. Steps can't type them. */
const contact = {
  _fName: "Kim",
  _lName: "Reyes",
  _emailId: "kim@example.com",
  _phoneNumber: "(407) 555-0142",
};

const settings: PhoneSettings = {
  os: platform,
  manifest: JSON.stringify(manifest),
  // Without this entry the app opens its introduction.
  stored: options["first-use"] ? {} : { "local:APP_FIRST_USE": "N" },
  clockAhead: now.getTime() - Date.now(),
};
if (options.known) settings.stored["local:CHECKOUT_CONTACT_INFO"] = JSON.stringify(contact);

const folder = mkdtempSync(join(tmpdir(), "phone-engine-"));
process.once("exit", () => rmSync(folder, { recursive: true, force: true }));
for (const signal of ["SIGINT", "SIGTERM"] as const) process.on(signal, () => process.exit(1));
const settingsFile = join(folder, "settings.js");
writeFileSync(settingsFile, `globalThis.phoneSettings = ${JSON.stringify(settings)};`);

const engine = spawn(join(import.meta.dirname, "engine/hermes"), [settingsFile, native, bundle], {
  stdio: ["pipe", "pipe", "inherit"],
  env: { ...process.env, LC_ALL: "en_US.UTF-8" },
});
process.once("exit", () => engine.kill());
engine.on("error", (error) => fail(`The engine can't be started: ${error.message}`));
engine.on("exit", (code, signal) => fail(`The engine ended (${signal ?? code}).`));
engine.stdin.on("error", () => {});
const send = (message: ToPhone) => engine.stdin.write(`${JSON.stringify(message)}\n`);

let finishStep: (result: StepResult) => void;

async function receive(message: FromPhone) {
  if ("request" in message) send({ response: await request(message.request) });
  else if ("problem" in message) report(message.problem);
  else if ("missing" in message) missing.add(message.missing);
  else if ("opens" in message)
    console.log(`  Opens ${message.opens.replace(sandbox.url, "")} in another app`);
  else if ("done" in message) finishStep(message.done);
  else {
    const { level, text } = message.log;
    if (level === "warn" || verbose) console.log(`  ${level}: ${text.slice(0, 500)}`);
  }
}
createInterface({ input: engine.stdout }).on("line", (line) => void receive(JSON.parse(line)));

const toUrl = (link: string) =>
  link.includes("://") ? link : `${[manifest.scheme].flat()[0]}://${link.replace(/^\/+/, "")}`;

/** Returns whether the next step can follow. */
async function play({ step, value }: Step): Promise<boolean> {
  const result = new Promise<StepResult>((resolve) => {
    finishStep = resolve;
  });
  send({ step, value: step === "link" ? toUrl(value) : value });
  const late = setTimeout(() => fail("  ! The app hasn't responded for a minute."), timeLimit);
  const { failure, isQuiet, texts } = await result;
  clearTimeout(late);
  for (const text of texts) console.log(`  | ${text.replaceAll("\n", "\n  | ")}`);
  if (!texts.length) console.log("  (no text on the screen)");
  if (!isQuiet) console.log("  (still changing after 15 seconds)");
  const isBlank = step === "start" && !texts.length;
  if (failure || isBlank) report({ kind: "Stopped", text: failure ?? "the app hasn't started" });
  return !failure && !isBlank;
}

console.log(`\n${brand} on ${platform}`);
let goesOn = await play({ step: "start", value: "" });
for (const step of steps) {
  if (!goesOn) break;
  console.log(`\n${step.step} "${step.value}"`);
  goesOn = await play(step);
}

if (missing.size) console.log(`\nNative modules without a stand-in: ${[...missing].join(", ")}`);
console.log(problems.size ? `\nFailed, with ${problems.size} problem(s)` : "\nOK");
process.exit(problems.size ? 1 : 0);
