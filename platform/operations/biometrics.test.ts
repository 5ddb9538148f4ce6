import { expect, test, vi } from "vitest";
import { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";

test("the preferred biometric type is reported, and hardware found once stays reported", async () => {
  const device = createMemoryDevice();
  const kinds = [AuthType.FINGERPRINT, AuthType.FACIAL_RECOGNITION, AuthType.IRIS];
  vi.spyOn(device.sensor, "getSupportedTypes").mockResolvedValue(kinds);
  expect(await createAppUtil(device).determineDeviceAuthSupport()).toEqual({
    hasHardWare: true,
    isEnrolled: true,
    supportedAuthType: AuthType.IRIS,
    securityLevel: AuthSecurityLevel.BIOMETRIC,
  });

  device.phone.biometricType = AuthType.NONE;
  const bridge = createAppUtil(device);
  expect(bridge.deviceAuth).toBeUndefined();
  await bridge.determineDeviceAuthSupport();
  expect(bridge.deviceAuth).toEqual({
    hasHardWare: true,
    isEnrolled: false,
    supportedAuthType: AuthType.FACIAL_RECOGNITION,
    securityLevel: AuthSecurityLevel.NONE,
  });
});

test("concurrent callers share one prompt, and a failed attempt can be retried", async () => {
  const device = createMemoryDevice();
  const answers = ["Not recognised", "Re-try", "Recognised"];
  device.guest.answer = async () => answers.shift() ?? "CANCEL";
  const bridge = createAppUtil(device);
  await bridge.determineDeviceAuthSupport();
  const both = [
    bridge.performBiometricAuthentication(true),
    bridge.performBiometricAuthentication(),
  ];
  expect(await Promise.all(both)).toEqual([true, true]);
  expect(device.prompts.map(({ title, message }) => `${title}: ${message}`)).toEqual([
    "Face ID: Please authenticate",
    "Face ID: Authentication failed.",
    "Face ID: Please authenticate",
  ]);
  expect(await bridge.performBiometricAuthentication()).toBe(false);
  expect(await bridge.isBiometricsPromptShown()).toBe(true);
});

test("biometrics need consent in the app on Android, but not for Face ID on iPhones", async () => {
  const iphone = createAppUtil(createMemoryDevice());
  expect(await iphone.isBiometricsEnabled()).toBe(false);
  await iphone.determineDeviceAuthSupport();
  expect(await iphone.isBiometricsEnabled()).toBe(true);

  const android = createAppUtil(createMemoryDevice({ os: "android" }));
  await android.determineDeviceAuthSupport();
  expect(await android.isBiometricsEnabled(true)).toBe(false);
  await android.saveInLocalStorage("FINGERPRINT_BIOMETRIC_PERMISSIONS_GRANTED", "true");
  expect(await android.isBiometricsEnabled(true)).toBe(true);
});
