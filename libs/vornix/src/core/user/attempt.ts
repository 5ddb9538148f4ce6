import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";

/** Awaits a step that others can do without: a failure is logged, and gives nothing. */
export async function attempt<T>(what: string, step: Promise<T>) {
  const [failure, result] = await handle(step);
  if (failure) Logger.log(`Could not ${what}: ${failure.message}`);
  return result;
}
