import { getEnvProps } from "../environment";

/** Returns the link for joining the eClub by text message, or undefined if it isn't configured. */
export function textMessageSignUpLink(): string | undefined {
  const settings = getEnvProps();
  const { ECLUB_SMS_SERVICE_URL: service, ECLUB_SMS_SHORT_CODE: shortCode } = settings;
  if (!service || !shortCode) return undefined;
  const fallback = settings.ECLUB_SMS_FALLBACK_URL ?? "";
  return `${service}?${new URLSearchParams({ shortcode: shortCode, keyword: "JOIN", fallback })}`;
}
