import type { ReactNode } from "react";
import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent } from "vornix/ui/overlay/modal-parts";
import { BrandIcon, type BrandIconProps } from "../small/brand-icon";

export interface ErrorPopupProps {
  isOpen: boolean;
  popupDetails: { title?: string; subTitle?: string };
  icon?: string;
  iconWidth?: BrandIconProps["width"];
  iconHeight?: BrandIconProps["height"];
  /** Stands beneath the texts. */
  modalBody?: ReactNode;
  /** One button, with `buttonLabel` and `onClick`, or two. */
  dualButtons?: boolean;
  buttonLabel?: string;
  onClick?: () => void;
  cancelText?: string;
  handleCancel?: () => void;
  confirmText?: string;
  handleConfirm?: () => void;
  errorCode?: string;
}

const FilledButton = (props: PressableProps) => (
  <Button _text={{ color: "errorModalOKButtonTextColor" }} bg="secondary.300" {...props} />
);

/**
 * What a screen itself has to tell about a failure. It stays until the screen closes it, which its
 * buttons usually do.
 */
export function ErrorPopup(props: ErrorPopupProps) {
  const { title, subTitle } = props.popupDetails;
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
              mt={5}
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
              mt={3}
              textAlign="center"
            >
              {subTitle}
            </Text>
          ) : null}
          {props.modalBody}
          <HStack mt={6} space={3} width="100%">
            {props.dualButtons ? (
              <>
                <Button
                  _text={{ color: "secondary.300" }}
                  bg="white"
                  borderColor="secondary.300"
                  flex={1}
                  onPress={() => props.handleCancel?.()}
                  variant="outline"
                >
                  {props.cancelText || "CANCEL"}
                </Button>
                <FilledButton flex={1} onPress={() => props.handleConfirm?.()}>
                  {props.confirmText || "CONFIRM"}
                </FilledButton>
              </>
            ) : (
              <FilledButton flex={1} onPress={() => props.onClick?.()}>
                {props.buttonLabel || "OK"}
              </FilledButton>
            )}
          </HStack>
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
