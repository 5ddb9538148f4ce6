import { getEnvProps } from "vornix/foundation/environment";

/** Development builds talk to test servers and offer the developer settings. */
export const isDevelopmentBuild = () => getEnvProps().APP_KV_SERVICES_ENV === "development";
