import { hosts } from "./hosts";

export type EnvironmentName = "local" | "development" | "production";

/** Where the requests of one environment go. */
export interface EnvironmentSettings {
  /** Host prefix for each family of paths, a family being the first segment of a path. */
  SERVICES_API_PREFIXES?: Record<string, string>;
  /** Host prefix for every other relative path; also the address of the brand's web site. */
  DEFAULT_SERVICES_API_PREFIX?: string;
  /** Hosts of the payment gateway's two token services. */
  CORS_DOMAIN: string;
  CORS_DOMAIN_RSA: string;
  /** Sent with every request as the parameter `environment`. */
  ENV?: string;
}

/** In "development" and "production", the prefixes are empty until the start-up code sets them. */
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
