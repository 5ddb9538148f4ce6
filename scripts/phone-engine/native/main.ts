/**
 * Simulates the phone's native side. Runs in the engine before the app's bundle, and does the steps
 * that `../main.mts` sends. A new native module needs an entry in `modules.ts` or
 * `expo-modules.ts`.
 */
import { setClockAhead } from "../../../e2e/clock";
import type { StepName, ToPhone } from "../messages";
import { engine, send, settings } from "./engine";
import "./timers";
import { reportError } from "./errors";
import { callApp, emit } from "./react-native";
import { hasOpenRequests, receiveResponse } from "./requests";
import "./module-proxies";
import { elementsOnScreen, readScreen } from "./screen";
import { isTimeoutNear } from "./timers";
import { lastViewChange, pause, touch } from "./views";

setClockAhead(settings.clockAhead);

const timeLimit = 15_000;

/**
 * Waits until no request is open, no timeout is about to end, and the screen has stayed the same
 * for half a second. Returns false if that takes too long.
 */
async function waitUntilQuiet(): Promise<boolean> {
  const start = Date.now();
  let lastActivity = start;
  while (Date.now() - start < timeLimit) {
    await pause(50);
    lastActivity = Math.max(lastActivity, lastViewChange());
    if (hasOpenRequests()) lastActivity = Math.max(lastActivity, Date.now() - 300);
    else if (!isTimeoutNear() && Date.now() - lastActivity > 500) return true;
  }
  return false;
}

/** Presses the first matching element that accepts a press. Returns what is wrong, if anything. */
async function tap(value: string): Promise<string | undefined> {
  const [, wanted, skipped = "0"] = value.match(/^(.*?)(?:#(\d))?$/) ?? [];
  const lower = wanted.toLowerCase();
  const seen = elementsOnScreen().map((element) => ({
    ...element,
    names: [element.text, element.label].filter((name) => name !== undefined && name !== ""),
  }));
  const matches = [
    ...seen.filter(({ names }) => names.includes(wanted)),
    ...seen.filter(({ names }) => names.some((name) => name?.toLowerCase() === lower)),
    ...seen.filter(({ names }) => names.some((name) => name?.toLowerCase().includes(lower))),
  ].slice(Number(skipped));
  if (!matches.length) return `"${wanted}" isn't on the screen`;
  const enabled = matches.filter(({ isDisabled }) => !isDisabled);
  if (!enabled.length) return `"${wanted}" is disabled`;
  for (const { view } of enabled) if (await touch(view)) return undefined;
  return `"${wanted}" takes no press`;
}

/** Waits for a text on the screen. */
async function read(text: string): Promise<string | undefined> {
  const isShown = () => readScreen().some((shown) => shown.includes(text));
  for (const start = Date.now(); Date.now() - start < timeLimit; await pause(50))
    if (isShown()) return undefined;
  return `"${text}" isn't on the screen`;
}

const startApp = () =>
  callApp("AppRegistry", "runApplication", "main", { rootTag: 1, initialProps: {}, fabric: true });

async function play(step: StepName, value: string) {
  let failure: string | undefined;
  if (step === "start") startApp();
  else if (step === "link") emit("url", { url: value });
  else failure = await (step === "tap" ? tap(value) : read(value));
  const isQuiet = await waitUntilQuiet();
  send({ done: { failure, isQuiet, texts: readScreen() } });
}

engine.receive = async (line: string) => {
  const message: ToPhone = JSON.parse(line);
  if ("response" in message) return receiveResponse(message.response);
  try {
    await play(message.step, message.value);
  } catch (error) {
    reportError(error);
    send({ done: { failure: "the app threw an error", isQuiet: true, texts: readScreen() } });
  }
};
