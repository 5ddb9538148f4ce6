import { withinTime } from "vornix/foundation/timing";
import { logFailure } from "../log-failure";

const timeout = 10_000;

/**
 * Runs an optional step of the start, and returns whether it succeeded. If it fails or times out,
 * this is logged and the start continues.
 */
export async function attempt(step: string, work: () => unknown): Promise<boolean> {
  try {
    await withinTime((async () => work())(), timeout);
    return true;
  } catch (failure) {
    logFailure(`The start goes on without ${step}:`, failure);
    return false;
  }
}
