import { makeBuildEnvironment } from "../environment/build-environment";

/**
 * Fills the table of build settings for the preview: `?brand=DZ` shows another brand, and any
 * other setting can be given by its name. The app finds the services at the page's own address.
 */
const { brand, ...settings } = Object.fromEntries(new URLSearchParams(location.search));

const environment = makeBuildEnvironment({
  APP_CONCEPT_CODE: brand,
  SANDBOX_ADDRESS: location.origin,
  DEEP_LINK_HOST_PREFIX1: location.host,
  ...settings,
});

Object.assign(globalThis, { process: { env: { ...environment, SHOWS_PHONE: "Y" } } });
document.title = environment.APP_NAME;

export const conceptCode = environment.APP_CONCEPT_CODE;
