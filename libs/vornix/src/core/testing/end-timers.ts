/*
 * Records the timeouts that an app starts, so that they can end with it. Import this before a test
 * replaces the clock.
 */
const { setTimeout: start, clearTimeout: stop } = globalThis;
const started = new Set<ReturnType<typeof setTimeout>>();

globalThis.setTimeout = Object.assign((...call: Parameters<typeof setTimeout>) => {
  const timer = start(...call);
  started.add(timer);
  return timer;
}, start);

/** Clears all timeouts, after pending work has run. */
export async function endTimers() {
  await new Promise((rest) => start(rest));
  for (const timer of started) stop(timer);
  started.clear();
}
