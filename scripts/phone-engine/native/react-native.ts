/** Defines globals that React Native expects, and sends the app's log to `main.mts`. */
import { doNothing, engine, reportProblem, send } from "./engine";

type CallableModule = () => Record<string, (...values: unknown[]) => void>;

const callable: Record<string, CallableModule> = {};

/** Calls a method of a module that the app's bundle has registered. */
export const callApp = (module: string, method: string, ...values: unknown[]) =>
  callable[module]()[method](...values);

export const emit = (event: string, ...values: unknown[]) =>
  callApp("RCTDeviceEventEmitter", "emit", event, ...values);

/** True for a message of the gesture package that has no consequences here. */
export const isHarmless = (text: unknown) =>
  String(text).includes("getViewManagerConfig('getConstants')");

export function log(level: string, text: unknown) {
  if (isHarmless(text)) return;
  if (level === "error") reportProblem("Error in the log", text);
  else send({ log: { level, text: String(text) } });
}

const start = Date.now();
const now = () => Date.now() - start;

Object.assign(engine, {
  global: engine,
  window: engine,
  self: engine,
  RN$Bridgeless: true,
  // Makes `react-native-reanimated` run without a thread of its own.
  jest: {},
  RN$enableMicrotasksInReact: true,
  RN$hasHandledFatalException: () => false,
  RN$registerCallableModule: (name: string, module: CallableModule) => {
    callable[name] = module;
  },
  nativePerformanceNow: now,
  performance: { now, mark: doNothing, measure: doNothing },
  nativeLoggingHook: (text: string, level: number) =>
    log(["debug", "log", "warn", "error"][level] || "log", text),
});
