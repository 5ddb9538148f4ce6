import type { Network } from "vornix/core/network/network";

export class NoAnswer extends Error {
  override name = "NoAnswer";
}

const longestSilence = 90_000;

/**
 * Ends a wait that some phones would never end. Calls that are held until the guest tries again
 * aren't silent.
 */
export function answerInTime<T>(work: Promise<T>, network: Pick<Network, "networkFailed">) {
  let timer: ReturnType<typeof setInterval>;
  const silence = new Promise<never>((_, reject) => {
    timer = setInterval(() => {
      if (!network.networkFailed) reject(new NoAnswer());
    }, longestSilence);
  });
  return Promise.race([work, silence]).finally(() => clearInterval(timer));
}
