import { reaction } from "mobx";
import { vi } from "vitest";
import type { EndpointKey } from "vornix/api/endpoints";
import { handle } from "vornix/foundation/handle";
import type { Sandbox } from "../../../../../sandbox/sandbox";
import type { Root } from "../root";

/** For simulations of guests who order and pay over a bad network, with fake timers. */

export const wait = (seconds: number) =>
  new Promise<void>((over) => setTimeout(over, seconds * 1000));

/** By then no call is on its way any more, and the guest has dealt with lost connections. */
export const settled = () => wait(130);

/** Lets the fake time pass, from one timer to the next, until the work is over. */
export async function throughTime(work: Promise<unknown>) {
  let isOver = false;
  const ended = work.finally(() => {
    isOver = true;
  });
  ended.catch(() => {});
  while (!isOver) await vi.advanceTimersToNextTimerAsync();
  await ended;
}

/** What a bad network does to a call. */
export const troubles = [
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

/** From now on a tenth of all calls meets trouble, and more of the one that takes the money. */
export function spoilNetwork({ faults }: Sandbox, endpoint: EndpointKey) {
  for (const trouble of troubles) {
    faults.add({ ...trouble, endpoint, chance: 0.04 });
    faults.add({ ...trouble, chance: 0.1 / troubles.length });
  }
}

/** The guest tries again when the network is lost; every third time they cancel first, if they may. */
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

/** A start that fails is tried again, from clean stores. */
export async function loadStores(root: Root, screenKey = "DOVU") {
  for (let tries = 1; ; tries += 1) {
    const [failure] = await handle(root.init().then(() => root.initComponent(screenKey)));
    if (!failure) return;
    if (tries === 10) throw failure;
    root.clearAll();
  }
}

/** Lets the app end in the middle of its work. */
export class SuddenEnd {
  private callsLeft = Number.POSITIVE_INFINITY;
  private die = () => {};

  constructor(sandbox: Sandbox) {
    const handle = sandbox.handle.bind(sandbox);
    sandbox.handle = async (request) => {
      this.callsLeft -= 1;
      if (this.callsLeft === 0) {
        this.die();
        // The answer finds nobody.
        await wait(0.01);
      }
      return handle(request);
    };
  }

  /** The work, or "dead" when the app has ended after so many calls. */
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
