import { Logger } from "../logger";

/** For work that nobody waits for: its failure is logged, and stops nothing else. */
export function inBackground(work: Promise<unknown>) {
  work.catch(Logger.log);
}
