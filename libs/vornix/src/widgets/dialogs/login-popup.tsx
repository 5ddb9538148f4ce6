/*
 * Shows the caller's login form in a dialog whose whole state lives in the store. Other code opens
 * it by setting `showLoginModal`, and `observer` renders it again when a flag that it read
 * changes. `allowDismiss` decides whether there is a way to close it, and `isLoginEnforced`
 * decides the title.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent } from "vornix/ui/overlay/modal-parts";
import { Tooltip } from "vornix/ui/overlay/tooltip";
import { extraTouchArea } from "../layout/touch-area";
import { BrandIcon } from "../small/brand-icon";
import { HorizontalLine } from "../small/horizontal-line";

/** The login dialog, which `user.loginModal` opens. */
export const LoginPopup = observer(function LoginPopup({ children }: { children: ReactNode }) {
  // The object itself is kept because `close` writes to it. Assigning to a destructured copy of
  // the flag would leave the store unchanged.
  const { loginModal } = useStore().user;
  const { showLoginModal, allowDismiss, isLoginEnforced } = loginModal;
  // Resets just the open flag. The other two keep their values, so whoever opens the popup next
  // has to set them.
  const close = () => {
    loginModal.showLoginModal = false;
  };
  // Serves as the visible heading and as the dialog's name for screen readers.
  const title = isLoginEnforced
    ? t("common.LogInPopUp.LogInEnforcedheading", "Please log in in to make the payment")
    : t("common.LogInPopUpHeading", "Log In");
  // Without `onClose`, the backdrop and Escape do nothing. The same flag swaps the close button
  // for the hint, so the two ways of closing come and go together.
  return (
    <Modal
      isOpen={showLoginModal}
      justifyContent="flex-start"
      onClose={allowDismiss ? close : undefined}
    >
      <ModalContent accessibilityLabel={title} maxWidth="448px" mt={16}>
        <HStack alignItems="center" justifyContent="space-between" px={5} py={3}>
          <Text accessibilityRole="header" color="signInTextColor" flex={1} fontSize={20}>
            {title}
          </Text>
          {allowDismiss ? <CloseButton onPress={close} /> : <LoginRequiredHint />}
        </HStack>
        <ModalBody pt={0}>
          <HorizontalLine maxWidth="100%" mb={4} mx={0} width="100%" />
          {children}
        </ModalBody>
      </ModalContent>
    </Modal>
  );
});

/**
 * The touch area reaches beyond the icon of 20 by 20, which alone would be a small target for a
 * finger.
 */
const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} {...extraTouchArea(12)}>
    <BrandIcon alt="close" height={20} iconName="modal-close" width={20} />
  </Pressable>
);

/**
 * Takes the place of the close button and explains on hover, after 100 ms, why there is none.
 */
const LoginRequiredHint = () => (
  <Tooltip
    hasArrow
    label={t(
      "common.LogInPopUp.MandatoryToolTip.HoverText",
      "Log in is mandatory to pay your check online.",
    )}
    openDelay={100}
  >
    <BrandIcon alt="help" height={20} iconName="help-icon" width={20} />
  </Tooltip>
);
