import { brands, toConceptCode } from "./brands";

export type BuildEnvironment = Record<string, string>;

/**
 * The settings that a build is made with. `given` are the values from outside: the variables of
 * the shell that builds for a phone, or the query of the preview's address.
 */
export function makeBuildEnvironment(given: Record<string, string | undefined>): BuildEnvironment {
  const conceptCode = toConceptCode(given.APP_CONCEPT_CODE);
  const { name, siteId } = brands[conceptCode];
  const defaults: BuildEnvironment = {
    APP_NAME: name,
    APP_SITE_ID: siteId,
    APP_DEFAULT_LOCALE: "en_US",
    APP_KV_SERVICES_ENV: "development",
    APP_DEV_ENDPOINT_OVERRIDE: "http://localhost:8080",
    SSL_PINNING_ENABLED: "false",
    MOBILEPAY_MORE_MENU_ENABLED: "true",
  };
  const overrides = Object.entries(given).filter(([key, value]) => key in defaults && value);
  return { ...defaults, ...Object.fromEntries(overrides), APP_CONCEPT_CODE: conceptCode };
}
