import { Logger } from "../logger";

/** For callbacks that only report a finished action: logs an error instead of throwing it. */
export function runSafely(work: () => void) {
  try {
    work();
  } catch (failure) {
    Logger.log(failure);
  }
}
