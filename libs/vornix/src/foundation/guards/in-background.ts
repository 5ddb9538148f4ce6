import { Logger } from "../logger";

/** For promises that are not awaited: logs a rejection. */
export function inBackground(work: Promise<unknown>) {
  work.catch(Logger.log);
}
