import { type AxiosError, isAxiosError } from "axios";
import { getEnvProps } from "vornix/foundation/environment";
import { Logger } from "vornix/foundation/logger";
import { summarizeFailure } from "../failure-summary";

export const logFailure = (failure: unknown) =>
  Logger.log(isAxiosError(failure) ? summarizeFailure(failure) : String(failure));

/** Logs a failed call, but only in development. */
export function logInDevelopment(failure: AxiosError) {
  if (getEnvProps().NODE_ENV === "development") Logger.log(summarizeFailure(failure));
}
