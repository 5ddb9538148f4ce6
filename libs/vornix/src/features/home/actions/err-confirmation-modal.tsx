/*
 * Shows a dialog with a message and one or two buttons, each of which runs its optional action and
 * then closes the dialog. The component keeps no state: the caller holds `isOpen` and has to
 * change it in `onClose`. Which buttons appear, and how the second one looks, follows from the
 * titles that are given.
 */
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import {
  ModalBody,
  ModalCloseButton,
  ModalContent,
  ModalFooter,
  ModalHeader,
} from "vornix/ui/overlay/modal-parts";

interface ErrConfirmationModalProps {
  isOpen: boolean;
  title?: string;
  errMessage?: string;
  btnTitleOne?: string;
  /** If both titles are missing, the dialog has an "OK" button. */
  btnTitleTwo?: string;
  onFirstBtnPress?: () => void;
  /**
   * Also runs for the "OK" button, which takes the second button's place when both titles are
   * missing.
   */
  onSecondBtnPress?: () => void;
  /**
   * Called after either button's action, and also handed to the modal for its own ways of closing.
   */
  onClose: () => void;
  showCloseButton?: boolean;
}

export function ErrConfirmationModal(props: ErrConfirmationModalProps) {
  const { isOpen, title, errMessage, btnTitleOne, btnTitleTwo, onClose } = props;
  // Builds a press handler. The action runs first, so it can still rely on the dialog being open,
  // and a missing action just closes it.
  const answer = (action?: () => void) => () => {
    action?.();
    onClose();
  };
  // Without a first title, the second button stands alone and gets the filled look, labelled "OK"
  // or with its own title. With only a first title there is no second button. With both, the
  // second is outlined beside the filled first one.
  const isAlone = !btnTitleOne;
  return (
    <Modal isOpen={isOpen} onClose={onClose}>
      <ModalContent
        accessibilityLabel={title || errMessage}
        bg="mobileCustomBrandModalBg"
        radiusValue={12}
        variant="borderRadiusValue"
      >
        {props.showCloseButton && <ModalCloseButton />}
        {title ? (
          <ModalHeader bg="role.panel" px={5} py={4}>
            <Text fontSize={20} fontWeight={500} textAlign="center" variant="title">
              {title}
            </Text>
          </ModalHeader>
        ) : null}
        <ModalBody px={6} py={5}>
          <Text color="role.body" fontSize={16} textAlign="center">
            {errMessage}
          </Text>
        </ModalBody>
        <ModalFooter space={3}>
          {btnTitleOne && (
            <Button
              {...shape}
              _text={{ ...caption, color: "white" }}
              bg="secondary.300"
              onPress={answer(props.onFirstBtnPress)}
            >
              {btnTitleOne}
            </Button>
          )}
          {(isAlone || btnTitleTwo) && (
            <Button
              {...shape}
              _text={{
                ...caption,
                color: isAlone ? "homeScreenOrderNowButtonTextColor" : "secondary.300",
              }}
              bg={isAlone ? "secondary.300" : "bodyBg"}
              borderColor="secondary.300"
              borderWidth={1}
              onPress={answer(props.onSecondBtnPress)}
            >
              {btnTitleTwo || "OK"}
            </Button>
          )}
        </ModalFooter>
      </ModalContent>
    </Modal>
  );
}

/**
 * Declared below the component that uses it, which works because the component reads it only when
 * it renders, after the module has loaded.
 */
const shape = { radiusValue: 8, variant: "borderRadiusValue" } as const;
const caption = { fontWeight: 500, textTransform: "uppercase" } as const;
