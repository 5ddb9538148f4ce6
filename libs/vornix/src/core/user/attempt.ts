import ApiServices from "vornix/api/api-services";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";

/** Awaits a step that others can do without: a failure is logged, and gives nothing. */
export async function attempt<T>(what: string, step: Promise<T>) {
  const [failure, result] = await handle(step);
  if (failure) Logger.log(`Could not ${what}: ${readableText(failure)}`);
  return result;
}

/** What a failure says, whether it comes from the servers or from the phone. */
export function readableText(failure: unknown): string {
  if (typeof failure === "string") return failure;
  const texts = { message: "Unexpected Error." };
  return ApiServices.Common.handleUIErrorAndOverride(failure, texts).message;
}
