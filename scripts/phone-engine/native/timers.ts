/*
 * Provides the engine's timer functions and `turn`, which runs at most one due timer per call.
 * Timeouts, intervals, immediates, frames and idle callbacks share one map and differ only in
 * delay, repetition and arguments. Microtasks bypass the map and use promises.
 */
import { engine } from "./engine";

type Work = (...values: unknown[]) => void;

interface Timer {
  work: Work;
  delay: number;
  repeats: boolean;
  values: unknown[];
  due: number;
}

const timers = new Map<number, Timer>();
let lastTimer = 0;

function addTimer(work: Work, delay: unknown, repeats = false, values: unknown[] = []) {
  // A missing, unreadable or negative delay counts as 0. Intervals wait at least 4 ms, since one
  // without a delay would be due again at once, on every turn.
  const wait = Math.max(Number(delay) || 0, repeats ? 4 : 0);
  lastTimer += 1;
  timers.set(lastTimer, { work, delay: wait, repeats, values, due: Date.now() + wait });
  return lastTimer;
}

export const dropTimer = (id: number) => void timers.delete(id);

/** Runs the next timer if it is due. Returns for how many milliseconds the engine can wait. */
function runNextTimer() {
  let next: [number, Timer] | undefined;
  // The strict comparison lets the older timer win a tie, because a map keeps the order of
  // insertion.
  for (const entry of timers) if (!next || entry[1].due < next[1].due) next = entry;
  if (!next) return 1000;
  const [id, timer] = next;
  const wait = timer.due - Date.now();
  if (wait > 0) return Math.ceil(wait);
  // Happens before the work runs: a timeout that throws is already gone and can't run again, and
  // an interval can still clear itself from within its work.
  if (timer.repeats) timer.due = Date.now() + timer.delay;
  else timers.delete(id);
  timer.work(...timer.values);
  return 0;
}

/** True if a timeout of more than 50 ms ends within a second. */
export const isTimeoutNear = () =>
  [...timers.values()].some(
    ({ repeats, delay, due }) => !repeats && delay > 50 && due - Date.now() < 1000,
  );

Object.assign(engine, {
  turn: runNextTimer,
  setTimeout: (work: Work, delay: unknown, ...values: unknown[]) =>
    addTimer(work, delay, false, values),
  setInterval: (work: Work, delay: unknown, ...values: unknown[]) =>
    addTimer(work, delay, true, values),
  setImmediate: (work: Work, ...values: unknown[]) => addTimer(work, 0, false, values),
  requestAnimationFrame: (work: Work) => addTimer(() => work(Date.now()), 16),
  requestIdleCallback: (work: Work) =>
    addTimer(() => work({ didTimeout: false, timeRemaining: () => 50 }), 1),
  queueMicrotask: (work: Work) => void Promise.resolve().then(() => work()),
  clearTimeout: dropTimer,
  clearInterval: dropTimer,
  clearImmediate: dropTimer,
  cancelAnimationFrame: dropTimer,
  cancelIdleCallback: dropTimer,
});
