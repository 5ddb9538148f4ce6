import { getEnvProps } from "vornix/foundation/environment";
import type { Device } from "../device/device";
import type { BugReporterOptions } from "../device/reporting";

const common: Omit<BugReporterOptions, "screenshotToTrigger" | "notificationBarTrigger"> = {
  shakeToTrigger: true,
  reportPrioritySelector: true,
  monitorNetwork: true,
  defaultBugPriority: "low",
  videoEnabled: true,
};

const builds = {
  ios: {
    isEnabled: () => getEnvProps().IOS_BUGSEE_ENABLED === "true",
    getToken: () => getEnvProps().BUGSEE_API_TOKEN_IOS,
    options: { ...common, screenshotToTrigger: false },
  },
  android: {
    isEnabled: () => getEnvProps().ANDROID_BUGSEE_ENABLED === "true",
    getToken: () => getEnvProps().BUGSEE_API_TOKEN_ANDROID,
    options: { ...common, notificationBarTrigger: false },
  },
};

export const isBugseeEnabled = ({ os }: Device["system"]) => builds[os].isEnabled();

/** Starts the bug reporter, which testers open by shaking the phone. */
export async function launchBugReporter({ bugReporter, system }: Device, version: string) {
  const { getToken, options } = builds[system.os];
  bugReporter.setAppVersion(version);
  await bugReporter.launch(getToken() ?? "", options);
}
