import { useEffect, useRef } from "react";
import { InteractionManager } from "react-native";
import { useStore } from "vornix/core/use-store";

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
  useEffect(() => {
    const settled = InteractionManager.runAfterInteractions(() => {
      const { onSuccess, onFailure, onError } = outcomes.current;
      platformUtil
        .performBiometricAuthentication(false)
        .then((hasPassed) => (hasPassed ? onSuccess?.() : onFailure?.()), onError);
    });
    return () => settled.cancel();
  }, [platformUtil]);
  return null;
}
