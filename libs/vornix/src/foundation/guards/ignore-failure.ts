import { Logger } from "../logger";

/**
 * Awaits work that may fail without harm. Logs errors, but neither refusals of the services nor
 * timeouts: these are expected, and no `Error`s.
 */
export async function ignoreFailure(work: unknown): Promise<void> {
  try {
    await work;
  } catch (failure) {
    if (failure instanceof Error) Logger.log(failure);
  }
}
