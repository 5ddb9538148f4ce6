import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalHeader } from "vornix/ui/overlay/modal-parts";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { TrackedButton, type Tracking } from "./tracked-button";
import { useRadius } from "./use-radius";

interface SuccessConfirmationModalProps extends Tracking {
  isOpen: boolean;
  headerText?: string;
  /** Shown above the header's text. */
  renderIcon?: ReactNode;
  bodyText?: string;
  /** Replaces the visible `bodyText`. */
  renderBody?: ReactNode;
  /** Called when the guest presses the button or the backdrop, or goes back. */
  onConfirmCTA: () => void;
  confirmCTAText?: string;

  contentStyles?: StyleRecord;
  headerStyles?: StyleRecord;
  bodyStyles?: StyleRecord;
  bodyTextStyles?: StyleRecord;
  ctaWrapperStyles?: StyleRecord;
  ctaTextStyles?: StyleRecord;
}

export function SuccessConfirmationModal(props: SuccessConfirmationModalProps) {
  const { isOpen, headerText, renderIcon, bodyText, onConfirmCTA, confirmCTAText = "OK" } = props;
  const radius = useRadius("cancelConfirmationModalBorderRadius");
  const { height } = useWindowDimensions();
  return (
    <Modal isOpen={isOpen} onClose={() => onConfirmCTA()}>
      <ModalContent
        _web={{ maxH: `${height * 0.9}px` }}
        accessibilityLabel={headerText || bodyText}
        bg="reservationPopupBgColor"
        maxW={{ md: 350 }}
        rounded={radius}
        {...props.contentStyles}
      >
        {(headerText || renderIcon) && (
          <ModalHeader
            alignItems="center"
            bg="confirmationModalHeaderBg"
            pb={4}
            px={5}
            space={3}
            {...props.headerStyles}
          >
            {renderIcon}
            {headerText ? <Text variant="reservationCancelSuccessHeader">{headerText}</Text> : null}
          </ModalHeader>
        )}
        <ModalBody
          _web={{ maxH: `${height * 0.6}px` }}
          pb={6}
          pt={headerText || renderIcon ? 4 : 6}
          {...props.bodyStyles}
        >
          <Text variant="reservationCancelSuccessBody" {...props.bodyTextStyles}>
            {props.renderBody ?? bodyText}
          </Text>
          <Box mt={6} variant="successConfirmationModalCTAWidth">
            <TrackedButton
              _text={{ color: "white", ...props.ctaTextStyles }}
              addTrackable={props.addTrackable}
              bg="secondary.300"
              confirmCTADataInfo={props.confirmCTADataInfo}
              onPress={() => onConfirmCTA()}
              rounded={radius}
              {...props.ctaWrapperStyles}
            >
              {confirmCTAText}
            </TrackedButton>
          </Box>
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
