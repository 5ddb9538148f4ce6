import { type SharedRun, sharedRun } from "./shared-run";

/**
 * Runs the work once at a time for each key. A second call with the same key joins the running one.
 * Calls with other keys run in parallel.
 *
 *     deleteCartItem = oneAtATimeForEach((row: CartItemRow) => removeLine(this, row), rowId);
 */
export function oneAtATimeForEach<Arguments extends unknown[], Result>(
  work: (...args: Arguments) => Promise<Result>,
  keyOf: (first: Arguments[0], second: Arguments[1]) => unknown,
) {
  const runs = new Map<unknown, SharedRun<Arguments, Result>>();
  return async (...args: Arguments): Promise<Result> => {
    const key = keyOf(args[0], args[1]);
    const run = runs.get(key) ?? sharedRun(work);
    runs.set(key, run);
    try {
      return await run(...args);
    } finally {
      if (!run.isRunning()) runs.delete(key);
    }
  };
}
