import type { AppAttributes } from "vornix/api/types/app-attributes";
import { readJson } from "vornix/foundation/guards/read-json";
import { isNotSwitchedOff } from "vornix/foundation/switches";

/** Where a sign-up comes from. */
export interface SignUpSource {
  channel: string;
  page: string;
  signupSource: string;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;
const isListOfSources = (value: unknown): value is SignUpSource[] =>
  Array.isArray(value) && value.every(isRecord);

export function signUpSource(attributes: AppAttributes | undefined, isFromApp: boolean) {
  const sources = readJson(attributes?.configs.signUpSources ?? null, isListOfSources);
  const wanted = isFromApp ? "APP" : "WEB";
  return sources?.find(({ channel, page }) => channel === wanted && page === "Join eClub Page");
}

/** Returns the settings for joining the eClub by text message, or null. */
export const textMessageDetails = (attributes: AppAttributes | undefined) =>
  readJson(attributes?.configs.joinEclubSMSSubscriptionDetails ?? null, isRecord);

export function offersTextMessages(attributes: AppAttributes | undefined) {
  const isEnabled = isNotSwitchedOff(attributes?.configs.eclubSmsSubsEnable);
  return isEnabled && Boolean(textMessageDetails(attributes));
}
