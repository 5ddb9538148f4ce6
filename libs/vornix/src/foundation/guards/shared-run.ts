export interface SharedRun<Arguments extends unknown[], Result> {
  (...args: Arguments): Promise<Result>;
  isRunning(): boolean;
  /** Makes the next call start a new run even if the last one hasn't ended. */
  forget(): void;
}

/**
 * Shares one run among concurrent callers: they all get its result or its error. A call after its
 * end starts a new run.
 *
 *     readonly loadSession = sharedRun(() => this.fetchSession());
 */
export function sharedRun<Arguments extends unknown[], Result>(
  start: (...args: Arguments) => Promise<Result>,
): SharedRun<Arguments, Result> {
  let running: Promise<Result> | null = null;

  const run = (...args: Arguments): Promise<Result> => {
    if (running) return running;
    let settle = (_: Promise<Result>) => {};
    const mine = new Promise<Result>((resolve) => {
      settle = resolve;
    });
    // Set this before the run starts, because its first step may call this function again.
    running = mine;
    const end = () => {
      if (running === mine) running = null;
    };
    mine.then(end, end);
    settle((async () => start(...args))());
    return mine;
  };

  return Object.assign(run, {
    isRunning: () => running !== null,
    forget: () => {
      running = null;
    },
  });
}
