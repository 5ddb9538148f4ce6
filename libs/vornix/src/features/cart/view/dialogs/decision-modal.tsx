import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { Text } from "vornix/ui/elements/text";
import { type DismissReason, Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalHeader } from "vornix/ui/overlay/modal-parts";
import type { Color } from "vornix/ui/style/style-types";
import { DialogCloseIcon } from "vornix/widgets/dialogs/dialog-close-icon";

interface DecisionModalProps {
  isOpen: boolean;
  title: string;
  onClose: () => void;
  /** Called when the guest presses outside the modal or goes back. */
  onDismiss?: (reason: DismissReason) => void;
  closeIcon: IconName;
  /** The modal's name in analytics. */
  dialog?: string;
  backdropColor?: Color;
  children: ReactNode;
}

/** A modal with a title and a close button. */
export function DecisionModal(props: DecisionModalProps) {
  const { isOpen, title, onClose, onDismiss, closeIcon, children } = props;
  return (
    <Modal backdropColor={props.backdropColor} isOpen={isOpen} onClose={onDismiss}>
      <ModalContent>
        <ModalHeader bg="background.100" pb={4}>
          <Text color="role.heading" fontSize={18} textAlign="center" variant="title">
            {title}
          </Text>
        </ModalHeader>
        <DialogCloseIcon dialog={props.dialog} iconName={closeIcon} onPress={() => onClose()} />
        <ModalBody py={5} space={4}>
          {children}
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
