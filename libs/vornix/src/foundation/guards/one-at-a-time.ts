import { sharedRun } from "./shared-run";

type Action<Arguments extends unknown[], Result> = (...args: Arguments) => Promise<Result>;

/**
 * Ignores calls while the previous one is running, so that a second press doesn't order or pay
 * twice. With "join", the second caller gets the first one's result instead.
 *
 *     readonly placeOrder = oneAtATime(() => this.submitOrder());
 */
export function oneAtATime<Arguments extends unknown[], Result>(
  action: Action<Arguments, Result>,
): Action<Arguments, Result | undefined>;
export function oneAtATime<Arguments extends unknown[], Result>(
  action: Action<Arguments, Result>,
  secondPress: "join",
): Action<Arguments, Result>;
export function oneAtATime<Arguments extends unknown[], Result>(
  action: Action<Arguments, Result>,
  secondPress?: "join",
): Action<Arguments, Result | undefined> {
  const run = sharedRun(action);
  return async (...args) => {
    if (run.isRunning() && secondPress !== "join") return undefined;
    return run(...args);
  };
}
