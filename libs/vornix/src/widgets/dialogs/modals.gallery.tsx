/*
 * Gallery scenes of the dialog building blocks: questions, a success message, a frame with a form,
 * and a bare header and panel. The dialogs are open from the start and their callbacks do nothing,
 * so a scene stays as it is when its buttons are pressed. Several scenes use long German texts to
 * show how the layout copes with them.
 */
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { Input } from "vornix/ui/form/input";
import { Stage } from "../../../../../gallery/stage";
import { BrandIcon } from "../small/brand-icon";
import { AppModal } from "./app-modal";
import { ConfirmationModal } from "./confirmation-modal";
import { ModalHeader } from "./modal-header";
import { ModalWrapper } from "./modal-wrapper";
import { SuccessConfirmationModal } from "./success-confirmation-modal";

const nothing = () => {};

export const Question = () => (
  <Stage isScreen>
    <ConfirmationModal
      bodyText="Are you sure you want to cancel your reservation?"
      headerText="Cancel Reservation"
      isOpen
      onCancelCTA={nothing}
      onConfirmCTA={nothing}
    />
  </Stage>
);

/**
 * The state while a confirmed action is running: cancel is disabled and a spinner shows. It also
 * covers a question without `headerText`.
 */
export const Working = () => (
  <Stage isScreen>
    <ConfirmationModal
      bodyText="Möchten Sie die Kreditkarte mit den letzten vier Ziffern 4242 wirklich endgültig löschen?"
      cancelCTAText="Nein, behalten"
      confirmCTAText="Löschen"
      disableCancelCTA
      isOpen
      onCancelCTA={nothing}
      onConfirmCTA={nothing}
      showSpinner
    />
  </Stage>
);

/**
 * The body is short on purpose, so that header and labels are the longest texts in the dialog.
 */
export const LongLabels = () => (
  <Stage isScreen>
    <ConfirmationModal
      bodyText="Reservierung?"
      cancelCTAText="Nein, die Reservierung behalten"
      confirmCTAText="Ja, Reservierungsstornierung"
      headerText="Möchten Sie Ihre Reservierung wirklich stornieren?"
      isOpen
      onCancelCTA={nothing}
      onConfirmCTA={nothing}
    />
  </Stage>
);

/**
 * A success message has a single callback, `onConfirmCTA`, and its icon is an element that the
 * caller supplies.
 */
export const Done = () => (
  <Stage isScreen>
    <SuccessConfirmationModal
      bodyText="Your reservation for Friday at 7:30 PM has been cancelled."
      headerText="Reservation Cancelled"
      isOpen
      onConfirmCTA={nothing}
      renderIcon={<BrandIcon height={48} iconName="request-timed-out" width={48} />}
    />
  </Stage>
);

/**
 * The footer brings its own padding, because `ModalWrapper` places it below the body without a box
 * around it.
 */
export const Form = () => (
  <Stage isScreen>
    <ModalWrapper
      footer={
        <Box p={5}>
          <Button>SAVE</Button>
        </Box>
      }
      header="Edit Phone Number"
      isOpen
      onClose={nothing}
      showDivider
    >
      <Input placeholder="Phone Number" />
    </ModalWrapper>
  </Stage>
);

/**
 * The header is drawn on the screen itself and not in the panel. Its icon is positioned
 * absolutely, so it takes no room in the row and the title stays centred.
 */
export const Bare = () => (
  <Stage isScreen>
    <ModalHeader
      BackIcon={<BrandIcon height={20} iconName="close" position="absolute" right={4} width={20} />}
      Title={
        <Text fontSize={18} my={4}>
          Restaurant Details
        </Text>
      }
      bgColor="role.card"
      shadow={2}
    />
    <AppModal displayModal radiusValue={28}>
      <Text m={6}>Content of the caller's own</Text>
    </AppModal>
  </Stage>
);
