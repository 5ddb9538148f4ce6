import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalHeader } from "vornix/ui/overlay/modal-parts";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { TrackedButton, type Tracking } from "./tracked-button";
import { useRadius } from "./use-radius";

interface ConfirmationModalProps extends Tracking {
  isOpen: boolean;
  headerText?: string;
  bodyText?: string;
  onConfirmCTA: () => void;
  /** Also called when the guest presses the backdrop or goes back. */
  onCancelCTA: () => void;
  confirmCTAText?: string;
  cancelCTAText?: string;
  /** Shows a spinner instead of the confirm button's label. The button can still be pressed. */
  showSpinner?: boolean;
  disableCancelCTA?: boolean;
  hideHeaderSections?: boolean;

  contentStyles?: StyleRecord;
  headerStyles?: StyleRecord;
  headerTextStyles?: StyleRecord;
  bodyStyles?: StyleRecord;
  bodyTextStyles?: StyleRecord;
  /** Styles both buttons. */
  ctaWrapperStyles?: StyleRecord;
  /** Styles the labels of both buttons. */
  ctaTextStyles?: StyleRecord;
  cancelCTAProps?: PressableProps;
  cancelTextStyles?: StyleRecord;
}

export function ConfirmationModal(props: ConfirmationModalProps) {
  const { isOpen, headerText, bodyText, onConfirmCTA, onCancelCTA } = props;
  const { confirmCTAText = "Confirm", cancelCTAText = "Cancel", showSpinner } = props;
  const radius = useRadius("confirmationModalBorderRadius");
  const wrapper = { px: 1, rounded: radius, width: "40%", ...props.ctaWrapperStyles };
  const label = { fontSize: 15, ...props.ctaTextStyles };
  return (
    <Modal isOpen={isOpen} onClose={() => onCancelCTA()}>
      <ModalContent
        accessibilityLabel={headerText || bodyText}
        bg="reservationPopupBgColor"
        maxW={{ md: 375 }}
        rounded={radius}
        width="95%"
        {...props.contentStyles}
      >
        {!props.hideHeaderSections && headerText ? (
          <ModalHeader bg="confirmationModalHeaderBg" px={5} pb={4} {...props.headerStyles}>
            <Text textAlign="center" variant="modalWrapper_headerText" {...props.headerTextStyles}>
              {headerText}
            </Text>
          </ModalHeader>
        ) : null}
        <ModalBody px={3} py={6} {...props.bodyStyles}>
          <Text variant="reservationConfirmModalBodyText" {...props.bodyTextStyles}>
            {bodyText}
          </Text>
          <HStack justifyContent="space-evenly" mt={6}>
            <TrackedButton
              _text={{ color: "white", ...label }}
              accessibilityLabel={confirmCTAText}
              addTrackable={props.addTrackable}
              bg="confirmationModalCTABackgroundColor"
              confirmCTADataInfo={props.confirmCTADataInfo}
              onPress={() => onConfirmCTA()}
              {...wrapper}
            >
              {showSpinner ? <Spinner color="white" size="sm" /> : confirmCTAText}
            </TrackedButton>
            <Button
              _disabled={{ opacity: 0.5 }}
              _text={{
                color: "confirmationModalCTABackgroundColor",
                ...label,
                ...props.cancelTextStyles,
              }}
              borderColor="confirmationModalCTABackgroundColor"
              isDisabled={props.disableCancelCTA}
              onPress={() => onCancelCTA()}
              variant="outline"
              {...wrapper}
              {...props.cancelCTAProps}
            >
              {cancelCTAText}
            </Button>
          </HStack>
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
