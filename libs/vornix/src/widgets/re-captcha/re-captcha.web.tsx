import { useStore } from "vornix/core/use-store";
import { PlatformType } from "vornix/foundation/platform-type";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalCloseButton, ModalContent } from "vornix/ui/overlay/modal-parts";
import type { ReCaptchaProps } from "./re-captcha";
import { WebChallenge } from "./web-challenge";

/** The browser's version. The app's preview shows a simple button instead of the challenge. */
export default function ReCaptcha(props: ReCaptchaProps) {
  const { isOpen, onVerify, onClose } = props;
  const isWebSite = useStore().platformUtil.PLATFORM_TYPE === PlatformType.WEB;
  return (
    <Modal isOpen={isOpen} onClose={onClose}>
      <ModalContent accessibilityLabel="Confirm to proceed" width={isWebSite ? "352px" : "300px"}>
        <ModalCloseButton />
        <ModalBody alignItems="center" pb={6} pt={6} space={4}>
          <Text color="role.heading" fontSize={18} fontWeight={500}>
            Confirm to proceed
          </Text>
          {isWebSite ? (
            <WebChallenge {...props} />
          ) : (
            <Button onPress={() => onVerify("preview")} variant="outline" width="100%">
              I’m not a robot
            </Button>
          )}
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
