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

// On a busy machine, lazy code can take long to load.
if (typeof document !== "undefined") {
  const { configure: configureQueries } = await import("@testing-library/react");
  configureQueries({ asyncUtilTimeout: 40_000 });
}
