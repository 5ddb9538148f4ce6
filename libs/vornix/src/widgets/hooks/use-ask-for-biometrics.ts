import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";

const CONSENT = storageKeys.FINGERPRINT_BIOMETRIC_PERMISSIONS_GRANTED;

const askForConsent = ({ showAlert }: PlatformUtil) =>
  new Promise<boolean>((resolve) =>
    showAlert(
      t("title.biometrics.biometric_prompt_title", "Biometric Access"),
      t("body.biometric.biometric_prompt_body", "Allow biometrics login"),
      [
        {
          text: t("label.biometrics.biometric_prompt_deny", "Cancel"),
          onPress: () => resolve(false),
        },
        {
          text: t("label.biometrics.biometric_prompt_allow", "Allow"),
          onPress: () => resolve(true),
        },
      ],
    ),
  );

/** Returns a function that sets up sign-in by fingerprint or face. */
export function useAskForBiometrics({ retryLoop = false } = {}) {
  const { platformUtil, user } = useStore();
  return async (): Promise<boolean | undefined> => {
    const { hasHardWare, isEnrolled } = platformUtil.deviceAuth ?? {};
    const isEnabled = await platformUtil.isBiometricsEnabled(false);
    const needsConsent = platformUtil.isAndroidOrAuthTypeFingerprint();
    const mustAsk = hasHardWare && isEnrolled && !isEnabled && needsConsent;
    const isAllowed = mustAsk ? await askForConsent(platformUtil) : isEnabled;
    await platformUtil.saveInLocalStorage(CONSENT, String(isAllowed));
    if (!isAllowed || !user.deviceAuth?.isEnrolled) return undefined;
    return platformUtil.performBiometricAuthentication(retryLoop);
  };
}
