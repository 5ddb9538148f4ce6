import { getEnvProps } from "vornix/foundation/environment";
import { Logger } from "vornix/foundation/logger";
import type { AnalyticsSdk } from "../device/analytics";

/**
 * Logs the build's details for testers. Don't log the values of all settings, because some are
 * secret.
 */
export async function describeBuild(analytics: AnalyticsSdk) {
  const settings = getEnvProps();
  Logger.log(`Settings: ${Object.keys(settings).join(", ")}`);
  Logger.log(`Environment: ${settings.APP_KV_SERVICES_ENV}`);
  Logger.log(`Development services: ${settings.APP_DEV_ENDPOINT_OVERRIDE}`);
  Logger.log(`Live services: ${settings.APP_PRD_ENDPOINT_OVERRIDE}`);
  analytics.setLogLevel("verbose");
  Logger.log({ analytics: await analytics.describe() });
}
