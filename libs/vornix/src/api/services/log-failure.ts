import { isAxiosError } from "axios";
import { Logger } from "vornix/foundation/logger";
import { summarizeFailure } from "../failure-summary";

/** For the few calls whose callers never learn that they failed. */
export const logFailure = (failure: unknown) =>
  Logger.log(isAxiosError(failure) ? summarizeFailure(failure) : String(failure));
