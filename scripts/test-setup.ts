import { configure } from "mobx";

// The same as in `core/root.ts`, for tests that don't import it.
configure({ enforceActions: "never" });

/** jsdom has no ResizeObserver, which react-native-web needs. */
class SilentResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}

globalThis.ResizeObserver ??= SilentResizeObserver as unknown as typeof ResizeObserver;

// Node.js 25 and later have a `localStorage` of their own, which vitest doesn't replace by jsdom's.
const { jsdom } = globalThis as { jsdom?: { window: Window } };
if (jsdom) {
  const { localStorage } = jsdom.window;
  Object.defineProperty(globalThis, "localStorage", { value: localStorage, configurable: true });
}

// Lazy code takes seconds to load if all tests run at once, and much longer on a busy CI machine.
if (typeof document !== "undefined") {
  const { configure: configureQueries } = await import("@testing-library/react");
  configureQueries({ asyncUtilTimeout: process.env.CI ? 40_000 : 20_000 });
}
