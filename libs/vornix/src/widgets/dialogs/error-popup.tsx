/*
 * Shows an error in a modal that stays open until the caller sets `isOpen` to false. `ErrorPopup`
 * picks one of two variants, the popup with date and time pickers or `MessagePopup`, and hands
 * either one the full props. No state is kept here: presses go straight to the caller's handlers,
 * which have to close the popup themselves.
 */
import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent } from "vornix/ui/overlay/modal-parts";
import { BrandIcon, type BrandIconProps } from "../small/brand-icon";
import { NextAvailableSlotPopup } from "./next-available-slot-popup";
import { FilledButton, TwoButtons } from "./two-buttons";

export interface ErrorPopupProps {
  isOpen: boolean;
  /**
   * Required, though both texts may be absent. The title names the dialog for screen readers, or
   * else the subtitle; `{}` leaves it without a name.
   */
  popupDetails: { title?: string; subTitle?: string };
  icon?: IconName;
  iconWidth?: BrandIconProps["width"];
  iconHeight?: BrandIconProps["height"];
  /** Shown below the texts. */
  modalBody?: ReactNode;
  /** Shows two buttons, for `handleCancel` and `handleConfirm`, instead of one for `onClick`. */
  dualButtons?: boolean;
  /**
   * In the message popup, this and `onClick` count only while `dualButtons` is off; the cancel and
   * confirm props count only while it is on.
   */
  buttonLabel?: string;
  onClick?: () => void;
  cancelText?: string;
  handleCancel?: () => void;
  confirmText?: string;
  handleConfirm?: () => void;
  errorCode?: string;
  /** Shows a date and a time picker. Most other props are ignored then. */
  isDateAndTimePicker?: boolean;
}

/** An error message that only the caller can close. */
export function ErrorPopup(props: ErrorPopupProps) {
  // The branches are different components, so changing the flag on an open popup mounts the other
  // one afresh and drops any state inside.
  return props.isDateAndTimePicker ? (
    <NextAvailableSlotPopup {...props} />
  ) : (
    <MessagePopup {...props} />
  );
}

/**
 * `Modal` gets no `onClose`, so the backdrop and Escape have nothing to call. Empty strings count
 * as absent: an empty title draws no heading, and an empty label falls back to its default, such
 * as "OK" for `buttonLabel`.
 */
function MessagePopup(props: ErrorPopupProps) {
  const { title, subTitle } = props.popupDetails;
  // This gap belongs to whichever text comes first below the icon. With an icon and both texts,
  // the title gets 5 and the subtitle 3. Without a title, the subtitle gets the 5, and without an
  // icon as well it gets 0.
  const belowIcon = props.icon ? 5 : 0;
  return (
    <Modal backdropColor="errorModalBackgroundColor" isOpen={props.isOpen}>
      <ModalContent
        accessibilityLabel={title || subTitle}
        bg="modalLightBg"
        radiusValue={16}
        variant="borderRadiusValue"
      >
        <ModalBody alignItems="center" py={6}>
          {props.icon ? (
            <BrandIcon height={props.iconHeight} iconName={props.icon} width={props.iconWidth} />
          ) : null}
          {title ? (
            <Text
              color="errorModalTitleColor"
              fontSize={20}
              mt={belowIcon}
              role="heading"
              textAlign="center"
            >
              {title}
            </Text>
          ) : null}
          {subTitle ? (
            <Text
              color="errorModalSubTitleTextColor"
              fontSize={18}
              fontWeight="light"
              mt={title ? 3 : belowIcon}
              textAlign="center"
            >
              {subTitle}
            </Text>
          ) : null}
          {props.modalBody}
          <Box mt={6} width="100%">
            {props.dualButtons ? (
              <TwoButtons
                cancelText={props.cancelText || "CANCEL"}
                confirmText={props.confirmText || "CONFIRM"}
                onCancel={props.handleCancel}
                onConfirm={props.handleConfirm}
              />
            ) : (
              <FilledButton onPress={() => props.onClick?.()}>
                {props.buttonLabel || "OK"}
              </FilledButton>
            )}
          </Box>
          {props.errorCode ? (
            <Text alignSelf="flex-end" color="themeGrey" fontSize={11} mt={3}>
              {props.errorCode}
            </Text>
          ) : null}
        </ModalBody>
      </ModalContent>
    </Modal>
  );
}
