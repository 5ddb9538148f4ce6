import { getEnvProps } from "vornix/foundation/environment";

export const isDevelopmentBuild = () => getEnvProps().APP_KV_SERVICES_ENV === "development";
