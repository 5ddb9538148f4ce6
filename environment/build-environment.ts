import { brands, toConceptCode } from "./brands";
import { defaultSettings, furtherSettings, settingPrefixes } from "./settings";

export type BuildEnvironment = Record<string, string>;

const knownSettings = new Set<string>([
  "APP_NAME",
  "APP_SITE_ID",
  "APP_ID",
  ...Object.keys(defaultSettings),
  ...furtherSettings,
]);

const isSetting = (name: string) =>
  knownSettings.has(name) || settingPrefixes.some((prefix) => name.startsWith(prefix));

/** Whether an encryption key belongs to servers that the build doesn't use. */
const isForeignKey = (name: string, servicesEnvironment: string) =>
  name.startsWith(servicesEnvironment === "development" ? "PRD_" : "STG_");

type GivenSettings = Record<string, string | undefined>;

/** Throws if a phone build would get another brand or other servers than it was meant to. */
export function checkSettings(given: GivenSettings) {
  const { APP_CONCEPT_CODE: code, APP_KV_SERVICES_ENV: servers } = given;
  if (code && !(code.trim().toUpperCase() in brands)) {
    throw new Error(`APP_CONCEPT_CODE is "${code}", not one of ${Object.keys(brands).join(", ")}.`);
  }
  if (servers && servers !== "development" && servers !== "production") {
    throw new Error(`APP_KV_SERVICES_ENV is "${servers}", not "development" or "production".`);
  }
  if (servers === "production" && !given.APP_PRD_ENDPOINT_OVERRIDE) {
    throw new Error("A production build needs the services' address: APP_PRD_ENDPOINT_OVERRIDE.");
  }
}

/** The addresses of a development build, which asks the sandbox. */
const sandboxAddresses = (sandbox: string, conceptCode: string) => ({
  APP_DEV_ENDPOINT_OVERRIDE: `${sandbox}/${conceptCode}`,
  RECAPTCHA_SCRIPT_URL: `${sandbox}/${conceptCode}/recaptcha.js`,
  VOICE_TOKEN_URL: `${sandbox}/${conceptCode}/voice-token`,
  SOCIAL_SIGN_IN_URL: `${sandbox}/${conceptCode}/social`,
  SANDBOX_ADDRESS: sandbox,
});

/** Creates a build's settings from the given ones and defaults. Leaves out unknown names. */
export function makeBuildEnvironment(given: GivenSettings): BuildEnvironment {
  const conceptCode = toConceptCode(given.APP_CONCEPT_CODE);
  const { name, siteId } = brands[conceptCode];
  const servers = given.APP_KV_SERVICES_ENV || defaultSettings.APP_KV_SERVICES_ENV;
  const overrides = Object.entries(given).filter(
    ([key, value]) => value && isSetting(key) && !isForeignKey(key, servers),
  );
  return {
    APP_NAME: name,
    APP_SITE_ID: siteId,
    // A URL scheme that opens the app. Each brand has its own, because a phone can have the apps of
    // several brands.
    APP_ID: `vornix-${conceptCode.toLowerCase()}`,
    ...(servers === "development" &&
      sandboxAddresses(given.SANDBOX_ADDRESS || "http://localhost:8080", conceptCode)),
    ...defaultSettings,
    ...Object.fromEntries(overrides),
    APP_CONCEPT_CODE: conceptCode,
  };
}
