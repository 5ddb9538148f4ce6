import { useEffect, useState } from "react";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";

const CONSENT = storageKeys.FINGERPRINT_BIOMETRIC_PERMISSIONS_GRANTED;

/**
 * The switch for biometric sign-in. If the consent is in the phone's own settings, the switch opens
 * those. Call this hook from an observer.
 */
export function useBiometricsSetting() {
  const { platformUtil, user } = useStore();
  const isEnrolled = user.deviceAuth?.isEnrolled ?? false;
  const [isOn, setIsOn] = useState(false);
  const [isOffered, setIsOffered] = useState(false);
  const isKeptHere = platformUtil.isAndroidOrAuthTypeFingerprint();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another enrolment may switch it off
  useEffect(() => {
    let isCurrent = true;
    void handle(platformUtil.isBiometricsEnabled(false)).then(([failure, isEnabled]) => {
      if (isCurrent && !failure) setIsOn(Boolean(isEnabled));
    });
    return () => {
      isCurrent = false;
    };
  }, [isEnrolled, platformUtil]);

  /** Shows the switch only after the phone's biometric prompt has been shown once. */
  useRefreshWhenSeen(async () => {
    const [, wasPrompted] = await handle(platformUtil.isBiometricsPromptShown());
    setIsOffered(Boolean(wasPrompted));
  });

  const { once } = useSubmitLock();
  /** Changes the setting only after the phone has recognised the guest. */
  const toggle = () =>
    once(async () => {
      if (!(await platformUtil.performBiometricAuthentication(false))) return;
      await platformUtil.saveInLocalStorage(CONSENT, String(!isOn));
      setIsOn(!isOn);
    });
  return {
    isOffered,
    isChecked: isKeptHere ? isOn : isEnrolled,
    flip: isKeptHere ? toggle : () => platformUtil.goToURL("settings"),
  };
}
