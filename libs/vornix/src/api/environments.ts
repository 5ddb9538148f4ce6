import { hosts } from "./hosts";

export type EnvironmentName = "local" | "development" | "production";

/** The hosts of one environment. */
export interface EnvironmentSettings {
  /** The host for each first segment of a path, such as "/api". */
  SERVICES_API_PREFIXES?: Record<string, string>;
  /** The host for all other relative paths. It also serves the brand's web site. */
  DEFAULT_SERVICES_API_PREFIX?: string;
  /** The hosts of the payment gateway's two token services. */
  CORS_DOMAIN: string;
  CORS_DOMAIN_RSA: string;
  /** Sent as the parameter `environment`. */
  ENV?: string;
}

/** In "development" and "production", the start-up code has to set the empty hosts. */
export const createEnvironments = (): Record<EnvironmentName, EnvironmentSettings> => ({
  local: {
    SERVICES_API_PREFIXES: {
      "/api": hosts.groupServicesDevelopment,
      "/web-api": hosts.brandWebStaging,
    },
    DEFAULT_SERVICES_API_PREFIX: hosts.brandWebStaging,
    CORS_DOMAIN: hosts.gatewayTest,
    CORS_DOMAIN_RSA: hosts.gatewayIntegration,
  },
  development: {
    SERVICES_API_PREFIXES: { "/api": "", "/web-api": "" },
    DEFAULT_SERVICES_API_PREFIX: "",
    CORS_DOMAIN: hosts.gatewayTest,
    CORS_DOMAIN_RSA: hosts.gatewayIntegration,
  },
  production: {
    SERVICES_API_PREFIXES: { "/api": "", "/web-api": "" },
    DEFAULT_SERVICES_API_PREFIX: "",
    CORS_DOMAIN: hosts.gatewayProduction,
    CORS_DOMAIN_RSA: hosts.gatewayProductionRSA,
  },
});
