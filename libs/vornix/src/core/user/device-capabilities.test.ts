import { expect, it, vi } from "vitest";
import { PushNotificationAuthorizationStatus as Push } from "vornix/foundation/permission-status";
import type { PlatformUtil } from "../platform-util";
import { locationDenied, locationGranted } from "../testing/memory-platform";
import { openTestApp } from "../testing/test-app";

const open = (platform: Partial<PlatformUtil>) => {
  const app = openTestApp({ platform });
  return { ...app, user: app.root.user };
};
const position = { coords: { latitude: 28.5, longitude: -81.4 } };
const fails = async () => {
  throw new Error("Not now");
};

it("reads the phone's permissions", async () => {
  const { user, phone } = open({
    getForegroundLocationPermissions: async () => locationGranted,
    getCurrentGeoCoords: async () => position,
    getPushNotificationsPermissions: async () => Push.AUTHORIZED,
    registerForPushNotifications: async () => "push-1",
  });
  phone.texts.local.set("DISMISS_LOCATION_PERMISSIONS_PROMPT", "true");
  await user.determineDeviceCapabilities();
  expect(user.currentUserLocation).toEqual(position);
  expect(user.getLocationServiceStatus()).toBe("While using the app");
  expect(user.promptForLocationPermissions).toBe(false);
  expect(user.pushNotificationPermissionGranted).toBe(true);
  await vi.waitFor(() => expect(phone.texts.local.get("PUSH_NOTIFICATIONS_TOKEN")).toBe("push-1"));
  expect(phone.texts.local.has("DISMISS_LOCATION_PERMISSIONS_PROMPT")).toBe(false);
});

it("the app starts even if all permission checks fail", async () => {
  const { root, user } = open({
    canShowNativeLocationPrompt: fails,
    getPushNotificationsPermissions: fails,
    determineDeviceAuthSupport: fails,
    isSecureStoreAvailable: fails,
  });
  await root.init();
  await user.whenAppActive();
  expect(root.common.appAttributes).toBeDefined();
});

it("the app starts even if the push service can't be reached", async () => {
  const { root } = open({
    getPushNotificationsPermissions: async () => Push.AUTHORIZED,
    registerForPushNotifications: () => new Promise(() => {}),
  });
  await root.init();
  expect(root.common.appAttributes).toBeDefined();
});

it("prompts for the location until the guest postpones it", async () => {
  const { user } = open({});
  await user.determineDeviceCapabilities();
  expect(user.promptForLocationPermissions).toBe(true);
  await user.dissmissPromptForLocationPermissions();
  await user.determineDeviceCapabilities();
  expect(user.promptForLocationPermissions).toBe(false);
});

it.each([
  ["refused", locationDenied, false],
  ["only late", locationGranted, true],
])("a position that is %s leaves the permission as it is", async (_, permission, granted) => {
  const { user } = open({ getForegroundLocationPermissions: async () => permission });
  await user.obtainUserGeoCoordinates(true, 100, 0);
  expect(user.currentUserLocation).toBeNull();
  expect(user.foregroundLocationPermissionGranted).toBe(granted);
});

it.each([
  ["a first start", Push.NOT_DETERMINED, false, 1],
  ["a fresh install after a refusal", Push.DENIED, true, 1],
  ["a later start after a refusal", Push.DENIED, false, 0],
])("asks about notifications at %s at most once", async (_, status, isFresh, times) => {
  const ask = vi.fn(async () => status);
  const { user, phone } = open({
    isFreshInstall: async () => isFresh,
    getPushNotificationsPermissions: async () => status,
    requestPushNotificationsPermission: ask,
  });
  phone.texts.local.set("PUSH_NOTIFICATIONS_TOKEN", "old");
  await user.determinePushNotificationsPermissionsPromptState();
  expect(ask).toHaveBeenCalledTimes(times);
  expect(phone.texts.local.has("PUSH_NOTIFICATIONS_TOKEN")).toBe(status !== Push.DENIED);
});
