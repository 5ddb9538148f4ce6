import type { BoxProps } from "vornix/ui/elements/box";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";

interface AppModalProps extends BoxProps {
  displayModal: boolean;
  avoidKeyboard?: boolean;
}

/** A bare panel that only the caller can close. */
export const AppModal = ({ displayModal, avoidKeyboard, ...panel }: AppModalProps) => (
  <Modal avoidKeyboard={avoidKeyboard} isOpen={displayModal}>
    <ModalContent bg="modalLightBg" p={0} radiusValue={16} variant="borderRadiusValue" {...panel} />
  </Modal>
);
