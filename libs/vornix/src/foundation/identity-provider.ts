import { getEnvProps } from "./environment";

type LoginSource = "Facebook" | "Apple" | "Google" | "Local";

/** Returns the social network for an identity provider's address, or "Local" if it is none. */
export function getLoginSource(identityProvider: string | null | undefined): LoginSource {
  const settings = getEnvProps();
  const domains: [LoginSource, string][] = [
    ["Facebook", settings.LOGIN_SOURCE_FACEBOOK_DOMAIN || "facebook.com"],
    ["Apple", settings.LOGIN_SOURCE_APPLE_DOMAIN || "apple.com"],
    ["Google", settings.LOGIN_SOURCE_GOOGLE_DOMAIN || "google.com"],
  ];
  return domains.find(([, domain]) => identityProvider?.includes(domain))?.[0] ?? "Local";
}

/**
 * Returns a readable message for an error of the identity provider: "user_cancelled" becomes "User
 * cancelled".
 */
export function getAzureAuthErrorMessage(byErrorCode: boolean, failure: unknown): string {
  const { errorCode, name, error_description } = (failure ?? {}) as Record<string, unknown>;
  const code = byErrorCode ? errorCode : name;
  if (typeof code === "string" && code) {
    const words = code.replace("_", " ");
    return words.charAt(0).toUpperCase() + words.slice(1);
  }
  if (!byErrorCode && typeof error_description === "string" && error_description) {
    return error_description;
  }
  return "Unexpected Error.";
}
