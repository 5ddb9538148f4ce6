import { expect, test } from "vitest";
import { replaceEnvProps } from "vornix/foundation/environment";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";

test.each([
  [{ os: "ios" }, "Pennafor/1.0.0 (iOS; iOS 26.1)"],
  [
    { os: "android", applicationVersion: null, buildVersion: null },
    "Pennafor/0.0.0 (Android 16; Build/UnknownBuild)",
  ],
] as const)(
  "the user agent contains the app's and the system's version: %j",
  async (system, expected) => {
    replaceEnvProps({ APP_NAME: "Pennafor" });
    expect(await createAppUtil(createMemoryDevice(system)).getUserAgent()).toBe(expected);
  },
);

test("an installation that is no longer fresh stays so after a restart", async () => {
  const device = createMemoryDevice();
  const bridge = createAppUtil(device);
  expect(await bridge.isFreshInstall()).toBe(true);
  bridge.setFreshInstall(false);
  expect(await bridge.isFreshInstall()).toBe(false);
  expect(await createAppUtil(device).isFreshInstall()).toBe(false);
});

test("starting a trace again replaces the running one", async () => {
  const device = createMemoryDevice();
  const bridge = createAppUtil(device);
  const first = await bridge.startTrace("app_startup");
  expect(await bridge.startTrace("app_startup")).not.toBe(first);
  expect(device.performance.running).toEqual(["app_startup"]);
  await bridge.stopTrace("app_startup");
  await bridge.stopTrace("app_startup");
  expect(device.performance.running).toEqual([]);
});
