import { type AxiosError, isAxiosError } from "axios";
import { getEnvProps } from "vornix/foundation/environment";
import { Logger } from "vornix/foundation/logger";
import { summarizeFailure } from "../failure-summary";

/** For the few calls whose callers never learn that they failed. */
export const logFailure = (failure: unknown) =>
  Logger.log(isAxiosError(failure) ? summarizeFailure(failure) : String(failure));

/** Every failed call, for who builds the app; guests' phones keep it to themselves. */
export function logInDevelopment(failure: AxiosError) {
  if (getEnvProps().NODE_ENV === "development") Logger.log(summarizeFailure(failure));
}
