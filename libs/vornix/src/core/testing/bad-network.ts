import { reaction } from "mobx";
import { vi } from "vitest";
import type { EndpointKey } from "vornix/api/endpoints";
import { handle } from "vornix/foundation/handle";
import type { Sandbox } from "../../../../../sandbox/sandbox";
import type { Root } from "../root";

/* Helpers for simulations of a bad network with fake timers. */

export const wait = (seconds: number) =>
  new Promise<void>((over) => setTimeout(over, seconds * 1000));

/** Waits long enough for all calls and their retries to end. */
export const settled = () => wait(130);

/** Advances the fake time from one timer to the next until the work has ended. */
export async function runTimersUntil(work: Promise<unknown>) {
  let isOver = false;
  const ended = work.finally(() => {
    isOver = true;
  });
  ended.catch(() => {});
  while (!isOver) await vi.advanceTimersToNextTimerAsync();
  await ended;
}

export const networkFaults = [
  { effect: "slow", delay: 4000 },
  { effect: "late", delay: 30_000 },
  { effect: "silent" },
  { effect: "unreachable" },
  { effect: "lost" },
  { effect: "doubled" },
  { effect: "refused" },
  { effect: "broken", as: "page" },
  { effect: "broken", as: "half" },
  { effect: "abandoned", status: 502, delay: 10_000 },
  { effect: "abandoned", status: 504, delay: 45_000 },
] as const;

/** Adds faults to about a tenth of all calls, and to more calls of the given endpoint. */
export function addNetworkFaults({ faults }: Sandbox, endpoint: EndpointKey) {
  for (const trouble of networkFaults) {
    faults.add({ ...trouble, endpoint, chance: 0.04 });
    faults.add({ ...trouble, chance: 0.1 / networkFaults.length });
  }
}

/** Presses RETRY after a lost connection. With `mayCancel`, every third time it cancels first. */
export function retryLostCalls({ network }: Root, mayCancel = true) {
  let losses = 0;
  return reaction(
    () => network.networkFailed,
    (isLost) => {
      if (!isLost) return;
      losses += 1;
      if (mayCancel && losses % 3 === 0) setTimeout(() => network.cancel(), 1000);
      setTimeout(() => network.flush(), 2000);
    },
  );
}

/** Loads the stores. If that fails, tries again with new stores. */
export async function loadStores(root: Root, screenKey = "DOVU") {
  // The ids of requests come from the clock. Without a pause, a restarted app would repeat some.
  await wait(1);
  for (let tries = 1; ; tries += 1) {
    const [failure] = await handle(root.init().then(() => root.initComponent(screenKey)));
    if (!failure) return;
    if (tries === 10) throw failure;
    root.clearAll();
  }
}

/** Simulates a crash of the app while it works. */
export class AppCrash {
  private callsLeft = Number.POSITIVE_INFINITY;
  private die = () => {};

  constructor(sandbox: Sandbox) {
    const handle = sandbox.handle.bind(sandbox);
    sandbox.handle = async (request) => {
      this.callsLeft -= 1;
      if (this.callsLeft === 0) {
        this.die();
        // The app has ended before the response arrives.
        await wait(0.01);
      }
      return handle(request);
    };
  }

  /**
   * Resolves with the work's result, or with "dead" if the app ended after the given number of
   * calls.
   */
  async during<Result>(work: Promise<Result>, calls: number): Promise<Result | "dead"> {
    const death = new Promise<"dead">((resolve) => {
      this.die = () => resolve("dead");
    });
    this.callsLeft = calls;
    const end = await Promise.race([work, death]);
    this.callsLeft = Number.POSITIVE_INFINITY;
    return end;
  }
}
