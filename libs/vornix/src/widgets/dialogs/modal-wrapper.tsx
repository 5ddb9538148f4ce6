/*
 * A general dialog frame: an optional header with a close button, the caller's content, and an
 * optional footer below the body. `isOpen` belongs to the caller, and each way of closing ends in
 * `onClose`.
 */
import type { ReactNode } from "react";
import { Divider } from "vornix/ui/elements/divider";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import {
  ModalBody,
  ModalCloseButton,
  ModalContent,
  ModalHeader,
} from "vornix/ui/overlay/modal-parts";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useRadius } from "./use-radius";

interface ModalWrapperProps {
  isOpen: boolean;
  onClose: () => void;
  /** Without a header, the dialog has no close button either. */
  header?: string;
  children?: ReactNode;
  footer?: ReactNode;
  /**
   * Has an effect only together with `header`.
   */
  showDivider?: boolean;
  headerContentStyles?: StyleRecord;
  headerStyles?: StyleRecord;
  /**
   * Spread after the frame's own props, so it can replace the maximum width, the radius and the
   * width. `headerStyles` can't replace the header's text variant, which comes after it.
   */
  contentStyles?: StyleRecord;
  bodyStyles?: StyleRecord;
}

export function ModalWrapper(props: ModalWrapperProps) {
  const { isOpen, onClose, header, children, footer, showDivider } = props;
  const radius = useRadius("myAccountCalendarCtaBorderRadius");
  // The wrapper calls `onClose` without arguments, whatever `Modal` passes. `ModalCloseButton` is
  // given no handler and closes through the modal around it.
  return (
    <Modal avoidKeyboard isOpen={isOpen} onClose={() => onClose()}>
      <ModalContent maxW={588} rounded={radius} width="100%" {...props.contentStyles}>
        {header ? (
          <>
            <ModalHeader bg="white" pb={4} {...props.headerContentStyles}>
              <Text textAlign="center" {...props.headerStyles} variant="modalWrapper_headerText">
                {header}
              </Text>
            </ModalHeader>
            <ModalCloseButton />
            {showDivider && <Divider />}
          </>
        ) : null}
        <ModalBody {...props.bodyStyles}>{children}</ModalBody>
        {footer}
      </ModalContent>
    </Modal>
  );
}
