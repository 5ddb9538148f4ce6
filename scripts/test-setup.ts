import { configure } from "mobx";

// As `core/root.ts` has it, for the tests of a model alone.
configure({ enforceActions: "never" });

/** jsdom has no layout, so it has no ResizeObserver either; react-native-web asks for one. */
class SilentResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}

globalThis.ResizeObserver ??= SilentResizeObserver as unknown as typeof ResizeObserver;

// What a test waits for may take its time on a busy machine, such as code that loads when needed.
if (typeof document !== "undefined") {
  const { configure: configureQueries } = await import("@testing-library/react");
  configureQueries({ asyncUtilTimeout: 40_000 });
}
