import { useEffect, useRef } from "react";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "../small/brand-icon";

export interface NetworkRetryProps {
  error: boolean;
  onRetry: PressableProps["onPress"];
  onCancel?: () => void;
  onErrorShown?: () => void;
}

/** Covers the screen with a RETRY button. */
export function NetworkRetry({ error, onRetry, onErrorShown }: NetworkRetryProps) {
  const shown = useRef(onErrorShown);
  useEffect(() => {
    if (error) shown.current?.();
  }, [error]);
  if (!error) return null;
  return (
    <Center
      accessibilityLabel="Request timed out"
      aria-modal
      bg="mobileAppAuthBg"
      flex={1}
      p={5}
      role="dialog"
      tabIndex={-1}
    >
      <BrandIcon height={145} iconName="request-timed-out" width={145} />
      <Text fontSize={20} mt={6} role="heading" textAlign="center">
        Request timed out
      </Text>
      <Text fontSize={14} fontWeight="light" mt={2} textAlign="center">
        {t("text.requesttimedout.screen.subtitle", "Something went wrong, try again later")}
      </Text>
      <Button mt={8} onPress={onRetry} width="60%">
        RETRY
      </Button>
    </Center>
  );
}
