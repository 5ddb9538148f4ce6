import type { ReactNode } from "react";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { type DismissReason, Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalHeader } from "vornix/ui/overlay/modal-parts";
import type { Color } from "vornix/ui/style/style-types";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface DecisionModalProps {
  isOpen: boolean;
  title: string;
  /** By the cross. */
  onClose: () => void;
  /** Beside the modal or by the back action; without it, these do nothing. */
  onDismiss?: (reason: DismissReason) => void;
  closeIcon: string;
  /** Names the cross for analytics. */
  dataLinkInfo?: string;
  backdropColor?: Color;
  children: ReactNode;
}

/** Stops the guest on the way of their order, and tells why. */
export function DecisionModal(props: DecisionModalProps) {
  const { isOpen, title, onClose, onDismiss, closeIcon, children } = props;
  const cross = (
    <Pressable
      accessibilityLabel="Close"
      alignItems="center"
      boxSize="44px"
      justifyContent="center"
      onPress={() => onClose()}
      position="absolute"
      right={1}
      top={1}
      zIndex={1}
    >
      <BrandIcon height={18} iconName={closeIcon} width={18} />
    </Pressable>
  );
  return (
    <Modal backdropColor={props.backdropColor} isOpen={isOpen} onClose={onDismiss}>
      <ModalContent>
        <ModalHeader bg="background.100" pb={4}>
          <Text color="role.heading" fontSize={18} textAlign="center" variant="title">
            {title}
          </Text>
        </ModalHeader>
        {props.dataLinkInfo ? (
          <TrackComp dataLinkInfo={props.dataLinkInfo}>{cross}</TrackComp>
        ) : (
          cross
        )}
        <ModalBody py={5} space={4}>
          {children}
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
