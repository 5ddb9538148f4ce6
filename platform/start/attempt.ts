import { withinTime } from "vornix/foundation/timing";
import { logFailure } from "../log-failure";

const patience = 10_000;

/**
 * Does a step of the start that the app can go without, and tells whether it succeeded. When it
 * fails or takes too long, that is logged, and the start goes on.
 */
export async function attempt(step: string, work: () => unknown): Promise<boolean> {
  try {
    await withinTime((async () => work())(), patience);
    return true;
  } catch (failure) {
    logFailure(`The start goes on without ${step}:`, failure);
    return false;
  }
}
