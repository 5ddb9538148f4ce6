import type { FromPhone, PhoneSettings } from "../messages";

/**
 * The engine's globals, including those that `engine/shell.cpp` adds and those that React Native
 * reads.
 */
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

export const engine = globalThis as unknown as Engine;

export const settings = engine.phoneSettings;
export const isIos = settings.os === "ios";

export const send = (message: FromPhone) => engine.send(JSON.stringify(message));

export const reportProblem = (kind: string, text: unknown, stack?: string) =>
  send({ problem: { kind, text: String(text), stack } });

export const doNothing = () => {};

/** Returns a method that resolves to this value. */
export const resolving = (value?: unknown) => () => Promise.resolve(value);
