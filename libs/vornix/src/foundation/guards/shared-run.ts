export interface SharedRun<Arguments extends unknown[], Result> {
  (...args: Arguments): Promise<Result>;
  isRunning(): boolean;
  /** Lets the next call start afresh, though the last run has not ended (after a sign-out, say). */
  forget(): void;
}

/**
 * Whoever calls while a run is under way waits for that run and gets its result, or its failure.
 * A call after its end starts a new one.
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
    // It counts as running before it starts: its first step may lead back here.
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
