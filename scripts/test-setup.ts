/** jsdom has no layout, so it has no ResizeObserver either; react-native-web asks for one. */
class SilentResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}

globalThis.ResizeObserver ??= SilentResizeObserver as unknown as typeof ResizeObserver;
