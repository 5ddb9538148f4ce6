import { PlatformType } from "vornix/foundation/platform-type";
import type { Device } from "./device/device";
import { analytics } from "./operations/analytics";
import { biometrics } from "./operations/biometrics";
import { camera } from "./operations/camera";
import { cookies } from "./operations/cookies";
import { deviceInformation } from "./operations/device-information";
import { fraudSignals } from "./operations/fraud-signals";
import { identity } from "./operations/identity";
import { location } from "./operations/location";
import { navigation } from "./operations/navigation";
import { notifications } from "./operations/notifications";
import { storage } from "./operations/storage";
import { voiceCalls } from "./operations/voice-calls";
import { wallets } from "./operations/wallets";
import { webOnly } from "./operations/web-only";

/**
 * The phone's platform bridge: one object to its callers, one file for each concern. Start-up
 * makes it once, before the root store.
 */
export function createAppUtil(device: Device) {
  const base = {
    PLATFORM_TYPE: PlatformType.APP,
    ...storage(device),
    ...cookies(device),
    ...analytics(device),
    ...navigation(device),
  };
  const information = deviceInformation(device, base);
  const recognition = biometrics(device, base);
  const signIn = identity(device, { ...base, ...information });
  return {
    ...base,
    ...information,
    ...notifications(device),
    ...location(device, base),
    ...wallets(device),
    ...recognition,
    get deviceAuth() {
      return recognition.deviceAuth;
    },
    ...signIn,
    ...camera(device),
    ...fraudSignals(device),
    ...voiceCalls(device, () => signIn.trySilentAuthentication()),
    ...webOnly,
  };
}

export type AppUtil = ReturnType<typeof createAppUtil>;
