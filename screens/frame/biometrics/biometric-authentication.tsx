import { useEffect, useRef } from "react";
import { useStore } from "vornix/core/use-store";
import { whenIdle } from "vornix/foundation/timing";

interface BiometricAuthenticationProps {
  onSuccess?: () => void;
  /** Called if the phone hasn't recognised the guest. */
  onFailure?: () => void;
  onError?: (failure: unknown) => void;
}

/** Shows the phone's biometric prompt once. */
export function BiometricAuthentication(props: BiometricAuthenticationProps) {
  const { platformUtil } = useStore();
  const outcomes = useRef(props);
  useEffect(
    () =>
      whenIdle(() => {
        const { onSuccess, onFailure, onError } = outcomes.current;
        platformUtil
          .performBiometricAuthentication(false)
          .then((hasPassed) => (hasPassed ? onSuccess?.() : onFailure?.()), onError);
      }),
    [platformUtil],
  );
  return null;
}
