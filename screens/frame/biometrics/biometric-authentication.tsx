import { useEffect, useRef } from "react";
import { useStore } from "vornix/core/use-store";
import { whenIdle } from "vornix/foundation/timing";

interface BiometricAuthenticationProps {
  onSuccess?: () => void;
  /** The guest gave up, or the phone didn't know them. */
  onFailure?: () => void;
  onError?: (failure: unknown) => void;
}

/** Shows the phone's own biometric prompt once, when the screen around it has settled. */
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
