import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Biometrics, DeviceAuth, KeyValueStores } from "vornix/core/platform-util";
import { AuthSecurityLevel, AuthType } from "vornix/foundation/auth-types";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { handle } from "vornix/foundation/handle";
import type { Device } from "../device/device";
import { logFailure } from "../log-failure";

const HAS_HARDWARE = storageKeys.DEVICE_AUTH_HAS_HARDWARE;
const PROMPT_SHOWN = storageKeys.BIOMETRICS_PROMPT_SHOWN;
const CONSENT = storageKeys.FINGERPRINT_BIOMETRIC_PERMISSIONS_GRANTED;

/** In order of preference, for phones that support several. */
const preferredTypes = [AuthType.IRIS, AuthType.FACIAL_RECOGNITION, AuthType.FINGERPRINT];

const notEnrolled = {
  isEnrolled: false,
  supportedAuthType: AuthType.NONE,
  securityLevel: AuthSecurityLevel.NONE,
};

const labels: Partial<Record<AuthType, string>> = {
  [AuthType.FACIAL_RECOGNITION]: "Face ID",
  [AuthType.IRIS]: "Iris",
};

/** The phone's biometric hardware, and the prompt that uses it. */
export function biometrics(device: Device, stores: KeyValueStores): Biometrics {
  const { system, sensor, alerts } = device;
  const isAndroid = system.os === "android";
  let deviceAuth: DeviceAuth | undefined;

  const askSensor = async () => {
    const types = await sensor.getSupportedTypes();
    return {
      isEnrolled: await sensor.isEnrolled(),
      supportedAuthType: preferredTypes.find((type) => types.includes(type)) ?? AuthType.NONE,
      securityLevel: await sensor.getEnrolledLevel(),
    };
  };
  const readEnrolment = async () => {
    const [failure, enrolment] = await handle(askSensor());
    if (failure) logFailure("The biometric sensor gave no answer:", failure);
    return enrolment ?? notEnrolled;
  };

  /** Stores whether the phone has a sensor, because some phones may later report none. */
  const readSupport = async (): Promise<DeviceAuth> => {
    const known = await stores.getFromLocalStorage(HAS_HARDWARE);
    const [failure, answer = false] = await handle(sensor.hasHardware());
    if (!known && !failure) await stores.saveInLocalStorage(HAS_HARDWARE, String(answer));
    const hasHardWare = known ? known !== "false" : answer;
    if (answer) return { hasHardWare, ...(await readEnrolment()) };
    const usualType = isAndroid ? AuthType.FINGERPRINT : AuthType.FACIAL_RECOGNITION;
    return { ...notEnrolled, hasHardWare, supportedAuthType: hasHardWare ? usualType : null };
  };

  const getAuthTypeLabel = () =>
    labels[deviceAuth?.supportedAuthType ?? AuthType.NONE] ?? "Fingerprint";
  const isAndroidOrAuthTypeFingerprint = () =>
    isAndroid || deviceAuth?.supportedAuthType === AuthType.FINGERPRINT;
  const cancelPendingPrompt = async () => {
    if (isAndroid) await ignoreFailure(sensor.cancel());
  };

  const wantsRetry = () =>
    new Promise<boolean>((resolve) =>
      alerts.show(getAuthTypeLabel(), "Authentication failed.", [
        { text: "Cancel", style: "cancel", onPress: () => resolve(false) },
        { text: "Re-try", onPress: () => resolve(true) },
      ]),
    );

  const prompt = async (retryLoop: boolean): Promise<boolean> => {
    const [failure, hasPassed] = await handle(sensor.authenticate("Please authenticate", "CANCEL"));
    if (hasPassed) return true;
    await cancelPendingPrompt();
    if (failure) logFailure("The biometric prompt failed:", failure);
    return !failure && retryLoop && (await wantsRetry()) ? prompt(retryLoop) : false;
  };

  return {
    get deviceAuth() {
      return deviceAuth;
    },
    async determineDeviceAuthSupport() {
      if (!deviceAuth) deviceAuth = await readSupport();
      else if (deviceAuth.hasHardWare) deviceAuth = { ...deviceAuth, ...(await readEnrolment()) };
      return deviceAuth;
    },
    performBiometricAuthentication: sharedRun(async (retryLoop = false) => {
      const [hasPassed] = await Promise.all([
        prompt(retryLoop),
        stores.saveInLocalStorage(PROMPT_SHOWN, "true"),
      ]);
      return hasPassed;
    }),
    getAuthTypeLabel,
    isAndroidOrAuthTypeFingerprint,
    async isBiometricsEnabled(cancelPending) {
      if (!deviceAuth?.hasHardWare || !deviceAuth.isEnrolled) return false;
      // iPhones ask for consent to Face ID themselves.
      if (!isAndroidOrAuthTypeFingerprint()) return true;
      if (cancelPending) await cancelPendingPrompt();
      return (await stores.getFromLocalStorage(CONSENT)) === "true";
    },
    isBiometricsPromptShown: async () =>
      (await stores.getFromLocalStorage(PROMPT_SHOWN)) === "true",
  };
}
