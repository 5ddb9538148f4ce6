import { makeBuildEnvironment } from "../environment/build-environment";

/*
 * Sets `process.env` for the preview. In the address, `?brand=DZ` chooses the brand, and other
 * settings can be given by their names.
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
