import { useEffect, useState } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { AuthType } from "vornix/foundation/auth-types";
import { handle } from "vornix/foundation/handle";
import { FieldButton } from "../field-button";

const iconsOfIPhones: Partial<Record<AuthType, IconName>> = {
  [AuthType.FACIAL_RECOGNITION]: "face-id",
  [AuthType.FINGERPRINT]: "fingerprint",
};

/** A button that signs in with the saved credentials, once the phone has recognised the guest. */
export function BiometricIcon() {
  const { platformUtil, user } = useStore();
  const [icon, setIcon] = useState<IconName>();
  useEffect(() => {
    let isShown = true;
    void handle(platformUtil.isBiometricsEnabled(false)).then(([, isEnabled]) => {
      if (!isShown || !isEnabled || !user.savedCreds) return;
      const type = platformUtil.deviceAuth?.supportedAuthType ?? AuthType.NONE;
      const isAndroid = platformUtil.getDeviceOS().toLowerCase() === "android";
      setIcon(isAndroid ? "android-generic-biometric-icon" : iconsOfIPhones[type]);
    });
    return () => {
      isShown = false;
    };
  }, [platformUtil, user]);
  if (!icon) return null;
  return (
    <FieldButton
      icon={icon}
      label={`Sign in with ${platformUtil.getAuthTypeLabel()}`}
      onPress={() => {
        user.loginModal.promptBiometricAuth = true;
      }}
    />
  );
}
