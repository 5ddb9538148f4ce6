import ApiServices from "vornix/api/api-services";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";

/** Awaits an optional step. If it fails, logs the failure and returns undefined. */
export async function attempt<T>(what: string, step: Promise<T>) {
  const [failure, result] = await handle(step);
  if (failure) Logger.log(`Could not ${what}: ${readableText(failure)}`);
  return result;
}

/** Returns the message of a failure. */
export function readableText(failure: unknown): string {
  if (typeof failure === "string") return failure;
  const texts = { message: "Unexpected Error." };
  return ApiServices.Common.handleUIErrorAndOverride(failure, texts).message;
}
