import { useEffect } from "react";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import { useStore } from "vornix/core/use-store";
import { getEnvProps } from "vornix/foundation/environment";
import { whenIdle } from "vornix/foundation/timing";
import { type Navigator, openRoute } from "./open-route";

/** Tries to sign the guest in, silently or with biometrics. */
export function useStartUpSignIn(navigation: Navigator) {
  const { user, platformUtil } = useStore();
  const { isAuthenticated } = user;
  useEffect(
    () =>
      whenIdle(async () => {
        void platformUtil.stopTrace("app_startup");
        if (isAuthenticated && user.userProfile) return;
        if (!isAuthenticated && (await wantsBiometrics(platformUtil))) {
          openRoute(navigation, "App.Biometric");
        } else {
          void user.trySilentLogin();
        }
      }),
    [isAuthenticated, navigation, platformUtil, user],
  );
}

async function wantsBiometrics(platformUtil: PlatformUtil) {
  const remembersGuest = await platformUtil.getFromLocalStorage(storageKeys.AZURE_AUTH_USER_ID);
  const skips = getEnvProps().BYPASS_BIOMETRIC_AUTH_FOR_SAVED_CREDS === "true";
  return remembersGuest && !skips && platformUtil.isBiometricsEnabled(true);
}
