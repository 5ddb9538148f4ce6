import type { Analytics, Navigation, PlatformUtil, WebOnly } from "vornix/core/platform-util";
import type { Device } from "./device/device";
import { biometrics } from "./operations/biometrics";
import { camera } from "./operations/camera";
import { cookies } from "./operations/cookies";
import { deviceInformation } from "./operations/device-information";
import { fraudSignals } from "./operations/fraud-signals";
import { identity } from "./operations/identity";
import { location } from "./operations/location";
import { notifications } from "./operations/notifications";
import { storage } from "./operations/storage";
import { voiceCalls } from "./operations/voice-calls";
import { wallets } from "./operations/wallets";

/** Operations that the phone app and the web site implement differently. */
type OwnOperations = Analytics & Navigation & WebOnly & Pick<PlatformUtil, "PLATFORM_TYPE">;

/** Creates a platform bridge from the operations in `operations/` and those in `own`. */
export function createPlatformBridge<Own extends OwnOperations>(device: Device, own: Own) {
  const base = { ...storage(device), ...cookies(device), ...own };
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
  };
}
