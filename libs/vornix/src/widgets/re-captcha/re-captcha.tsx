import { useEffect, useRef } from "react";
import { Platform } from "react-native";
import Challenge, { type RecaptchaRef } from "react-native-recaptcha-that-works";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { IconButton } from "../small/icon-button";

export interface ReCaptchaProps {
  isOpen: boolean;
  siteKey: string;
  /** The site for which the key is valid. */
  baseURL: string;
  onVerify: (token: string) => void;
  onError: (text?: string) => void;
  /** Called when the challenge closes, but in browsers only if the guest closes it. */
  onClose: () => void;
  onExpire?: () => void;
  onLoad?: () => void;
}

/** Asks the guest to prove that they are human. */
export default function ReCaptcha(props: ReCaptchaProps) {
  const { isOpen, siteKey, baseURL, onVerify, onError, onClose, onExpire, onLoad } = props;
  const challenge = useRef<RecaptchaRef>(null);
  useEffect(() => {
    if (isOpen) challenge.current?.open();
    else challenge.current?.close();
  }, [isOpen]);
  return (
    <Challenge
      baseUrl={baseURL}
      headerComponent={<ChallengeHeader onClose={() => challenge.current?.close()} />}
      lang="en"
      // The challenge also closes just before it calls `onVerify` or `onError`. The delay puts
      // `onClose` last.
      onClose={() => setTimeout(onClose)}
      onError={(error: unknown) => onError(typeof error === "string" ? error : undefined)}
      onExpire={onExpire}
      onLoad={onLoad}
      onVerify={onVerify}
      ref={challenge}
      siteKey={siteKey}
      size="normal"
      style={{ backgroundColor: `rgba(0, 0, 0, ${Platform.OS === "ios" ? 0.3 : 0.8})` }}
    />
  );
}

function ChallengeHeader({ onClose }: { onClose: () => void }) {
  const { top } = useInsets();
  return (
    <Box alignItems="center" bg="role.card" pt={`${top}px`}>
      <Box height="56px" justifyContent="center" width="100%">
        <Text color="role.heading" fontSize={18} fontWeight={500} textAlign="center">
          Confirm to proceed
        </Text>
        <IconButton
          iconName="overlay-header-close"
          iconSize={25}
          label="close"
          onPress={onClose}
          position="absolute"
          right={2}
        />
      </Box>
    </Box>
  );
}
