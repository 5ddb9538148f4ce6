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

/** Creates a build's settings from the given ones and defaults. Leaves out unknown names. */
export function makeBuildEnvironment(given: Record<string, string | undefined>): BuildEnvironment {
  const conceptCode = toConceptCode(given.APP_CONCEPT_CODE);
  const { name, siteId } = brands[conceptCode];
  const servers = given.APP_KV_SERVICES_ENV || defaultSettings.APP_KV_SERVICES_ENV;
  const overrides = Object.entries(given).filter(
    ([key, value]) => value && isSetting(key) && !isForeignKey(key, servers),
  );
  const sandbox = given.SANDBOX_ADDRESS || "http://localhost:8080";
  return {
    APP_NAME: name,
    APP_SITE_ID: siteId,
    // A URL scheme that opens the app. Each brand has its own, because a phone can have the apps of
    // several brands.
    APP_ID: `vornix-${conceptCode.toLowerCase()}`,
    APP_DEV_ENDPOINT_OVERRIDE: `${sandbox}/${conceptCode}`,
    RECAPTCHA_SCRIPT_URL: `${sandbox}/${conceptCode}/recaptcha.js`,
    VOICE_TOKEN_URL: `${sandbox}/${conceptCode}/voice-token`,
    SOCIAL_SIGN_IN_URL: `${sandbox}/${conceptCode}/social`,
    ...defaultSettings,
    ...Object.fromEntries(overrides),
    SANDBOX_ADDRESS: sandbox,
    APP_CONCEPT_CODE: conceptCode,
  };
}
