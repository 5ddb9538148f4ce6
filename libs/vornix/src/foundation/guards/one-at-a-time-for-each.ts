import { type SharedRun, sharedRun } from "./shared-run";

/**
 * A second tap on the same thing while the first one's work runs joins that work, so nothing goes
 * into the cart twice; other things go on at the same time.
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
