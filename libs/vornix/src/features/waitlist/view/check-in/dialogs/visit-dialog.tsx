/*
 * Gives the waitlist's dialogs a common backdrop, width, padding and centred column, so that they
 * supply just their content and a name.
 */
import type { ReactNode } from "react";
import { VStack } from "vornix/ui/elements/stack";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";

interface VisitDialogProps {
  isOpen: boolean;
  /**
   * Called without arguments, whatever Modal passes to its own callback. The open state stays with
   * the caller, who must update isOpen here.
   */
  onClose: () => void;
  /** The dialog's name for screen readers. */
  name: string;
  children: ReactNode;
}

/** A frame for the waitlist's dialogs. */
export const VisitDialog = ({ isOpen, onClose, name, children }: VisitDialogProps) => (
  <Modal backdropColor="waitlistVisibilityModalBg" isOpen={isOpen} onClose={() => onClose()}>
    <ModalContent
      accessibilityLabel={name}
      bg="role.card"
      maxW="335px"
      px={5}
      py={6}
      radiusValue={12}
      variant="borderRadiusValue"
    >
      <VStack alignItems="center" space={5}>
        {children}
      </VStack>
    </ModalContent>
  </Modal>
);
