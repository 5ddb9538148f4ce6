import { getEnvProps } from "../environment";

/** The outside service's link that signs a phone up by text message; none without its settings. */
export function textMessageSignUpLink(): string | undefined {
  const settings = getEnvProps();
  const { ECLUB_SMS_SERVICE_URL: service, ECLUB_SMS_SHORT_CODE: shortCode } = settings;
  if (!service || !shortCode) return undefined;
  const fallback = settings.ECLUB_SMS_FALLBACK_URL ?? "";
  return `${service}?${new URLSearchParams({ shortcode: shortCode, keyword: "JOIN", fallback })}`;
}
