import type { Root } from "vornix/core/root";
import { getEnvProps, replaceEnvProps } from "vornix/foundation/environment";
import { Logger } from "vornix/foundation/logger";
import type { AppUtil } from "../app-util";
import type { Device } from "../device/device";
import type { BackgroundFetch, SessionReplay } from "../device/reporting";
import { attempt } from "./attempt";
import { isBugseeEnabled, launchBugReporter } from "./bug-reporter";
import { connectServices, setEndpointsOverride } from "./connect-services";
import { describeBuild } from "./describe-build";
import { isDevelopmentBuild } from "./development-build";
import { getEnvironmentOverrides } from "./environment-choice";
import { registerInterceptors } from "./interceptors";
import { initFirebaseRemoteConfig } from "./remote-configuration";
import { combineMonitors, requestLog } from "./request-log";

/** Cookies that would restore a session or a cart of the previous run. */
const cookiesOfTheLastRun = ["ADD_TO_CART_COOKIE", "KRV_LOGGED_IN", "JSESSIONID"];

/**
 * Prepares the settings, the REST client and the monitoring. Rejects only if a required step fails.
 */
export async function initAppServices(device: Device, appUtil: AppUtil, root: Root) {
  const { analytics, botManager, performance, system } = device;
  await initFirebaseRemoteConfig(device.remoteConfiguration);
  await attempt("performance monitoring", async () => {
    await performance.enableCollection();
    await appUtil.startTrace("app_startup");
    await appUtil.startTrace("app_bootstrap");
  });

  const isDevelopment = isDevelopmentBuild();
  if (isDevelopment) {
    await attempt("the tester's choice of servers", () => applyEnvironmentChoice(appUtil));
    void attempt("a description of the build", () => describeBuild(analytics));
  }
  connectServices(device, appUtil.setAPIPrefix);
  setEndpointsOverride();
  registerInterceptors(
    root.network,
    isDevelopment ? combineMonitors(performance, requestLog) : performance,
  );

  await attempt("the session replay", () => startSessionReplay(device.sessionReplay));
  await attempt("the bot manager", () =>
    botManager.configureSDK(getEnvProps().APP_DEV_ENDPOINT_OVERRIDE ?? ""),
  );
  await attempt("the background fetch", () => initBackgroundFetch(device.backgroundFetch));
  if (isBugseeEnabled(system)) {
    const version = appUtil.getApplicationVersion();
    await attempt("the bug reporter", () => launchBugReporter(device, version));
  }
  await attempt("clearing the cookies of the last run", async () => {
    if (system.os === "android") await device.cookies.clearSession();
    await appUtil.clearCookies(cookiesOfTheLastRun);
  });
  await attempt("analytics", () => analytics.setPrivacyStatus("optedIn"));
}

/** Replaces the brand and the servers in the settings by those that a tester has chosen. */
async function applyEnvironmentChoice(appUtil: AppUtil) {
  const choice = await getEnvironmentOverrides(appUtil);
  if (!choice) return;
  replaceEnvProps({
    ...getEnvProps(),
    APP_DEV_ENDPOINT_OVERRIDE: choice.apiEndPoint,
    APP_PRD_ENDPOINT_OVERRIDE: choice.apiEndPoint,
    APP_SITE_ID: choice.siteId,
    APP_CONCEPT_CODE: choice.conceptCode,
  });
}

function startSessionReplay(sessionReplay: SessionReplay) {
  const { SESSION_REPLAY_SUBSCRIPTION, SESSION_REPLAY_KEY } = getEnvProps();
  if (!SESSION_REPLAY_SUBSCRIPTION || !SESSION_REPLAY_KEY) return;
  sessionReplay.initialize(SESSION_REPLAY_SUBSCRIPTION, SESSION_REPLAY_KEY);
}

const fetchInterval = 15;

/** Registers the background task, which only logs so far. */
async function initBackgroundFetch(backgroundFetch: BackgroundFetch) {
  const status = await backgroundFetch.configure(fetchInterval, async () => {
    Logger.log("[BackgroundFetch] task");
  });
  Logger.log(`[BackgroundFetch] configure status: ${status}`);
}
