import { brands } from "../environment/brands";
import { makeBuildEnvironment } from "../environment/build-environment";

/** The host names the brand, as in `dz.localhost`. */
const [brand] = location.hostname.split(".");
const isBrand = brand.toUpperCase() in brands;
if (!isBrand) {
  location.replace(`//pq.localhost:${location.port}${location.pathname}${location.search}`);
}

const environment = makeBuildEnvironment({
  APP_CONCEPT_CODE: brand,
  SANDBOX_ADDRESS: location.origin,
  APP_DEV_ENDPOINT_OVERRIDE: location.origin,
  DELIVERY_FLOW_DISABLED: "false",
});

Object.assign(globalThis, { process: { env: environment } });
document.title = environment.APP_NAME;

export const { APP_CONCEPT_CODE: conceptCode, APP_DEFAULT_LOCALE: locale } = environment;
