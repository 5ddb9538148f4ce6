import type { FromPhone, PhoneSettings } from "../messages";

/** What `engine/shell.cpp` and the engine itself offer, and what React Native looks for. */
interface Engine {
  phoneSettings: PhoneSettings;
  send(line: string): void;
  HermesInternal: {
    enablePromiseRejectionTracker(options: {
      allRejections: boolean;
      onUnhandled(id: number, error: unknown): void;
      onHandled(id: number): void;
    }): void;
  };
  [name: string]: unknown;
}

/** The engine's global object. */
export const engine = globalThis as unknown as Engine;

export const settings = engine.phoneSettings;
export const isIos = settings.os === "ios";

export const send = (message: FromPhone) => engine.send(JSON.stringify(message));

export const reportProblem = (kind: string, text: unknown, stack?: string) =>
  send({ problem: { kind, text: String(text), stack } });

export const doNothing = () => {};

/** Makes a method whose promise has this value. */
export const resolving = (value?: unknown) => () => Promise.resolve(value);
