import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalCloseButton, ModalContent } from "vornix/ui/overlay/modal-parts";
import type { ReCaptchaProps } from "./re-captcha";

/** The preview has no site key that is good for it, so it plays the challenge. */
export default function ReCaptcha({ isOpen, onVerify, onClose }: ReCaptchaProps) {
  return (
    <Modal isOpen={isOpen} onClose={onClose}>
      <ModalContent width="300px">
        <ModalCloseButton />
        <ModalBody alignItems="center" pb={6} pt={6} space={4}>
          <Text color="role.heading" fontSize={18} fontWeight={500}>
            Confirm to proceed
          </Text>
          <Button onPress={() => onVerify("preview")} variant="outline" width="100%">
            I’m not a robot
          </Button>
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
