import { Logger } from "../logger";

/** For work that only tells of what is done already: its failure is logged, and changes nothing. */
export function unlessItFails(work: () => void) {
  try {
    work();
  } catch (failure) {
    Logger.log(failure);
  }
}
