import { getEnvProps } from "vornix/foundation/environment";

/** Development builds use test servers and offer the developer settings. */
export const isDevelopmentBuild = () => getEnvProps().APP_KV_SERVICES_ENV === "development";
