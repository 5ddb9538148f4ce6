import { Logger } from "../logger";

/** Logs an error instead of throwing it. */
export function runSafely(work: () => void) {
  try {
    work();
  } catch (failure) {
    Logger.log(failure);
  }
}
