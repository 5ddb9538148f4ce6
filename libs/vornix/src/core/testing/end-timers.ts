/*
 * Notes the timers that an app starts, so that they can end with it. It takes effect when it is
 * imported, before a test may put other clocks in their place.
 */
const { setTimeout: start, clearTimeout: stop } = globalThis;
const started = new Set<ReturnType<typeof setTimeout>>();

globalThis.setTimeout = Object.assign((...call: Parameters<typeof setTimeout>) => {
  const timer = start(...call);
  started.add(timer);
  return timer;
}, start);

/** Lets what is at work come to rest first. */
export async function endTimers() {
  await new Promise((rest) => start(rest));
  for (const timer of started) stop(timer);
  started.clear();
}
