/*
 * Draws the modal that the delivery error dialogs share: a header, an icon, the texts, extra
 * content from the caller and up to two buttons. The caller decides through `isOpen` whether it
 * shows, and a press does nothing but run the caller's handler. An action that should also dismiss
 * the dialog must therefore call the caller's own close function.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Button } from "vornix/ui/elements/button";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalHeader } from "vornix/ui/overlay/modal-parts";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { IconButton } from "vornix/widgets/small/icon-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

/**
 * A button's text and its handler. The dialog ignores what the handler returns and doesn't close
 * itself afterwards.
 */
interface Action {
  label: string;
  onClick: () => void;
}

/**
 * The open flag, the close handler, the header and the body text are required. A missing title,
 * action or child leaves its element out.
 */
interface BaseErrorDialogueProps {
  isOpen: boolean;
  /**
   * Runs for the close icon and when the modal itself asks to close. It gets no argument, so a
   * caller can't tell the two apart.
   */
  onClose: () => void;
  headerTitle: string;
  /**
   * An empty title is left out just like a missing one.
   */
  title?: string;
  bodyText: string;
  /** Shown between the texts and the buttons. */
  children?: ReactNode;
  /**
   * Drawn as a button and wrapped in tracking under `labels.primary`.
   */
  primaryCTA?: Action;
  /**
   * Drawn as underlined text without a tracking wrapper, so a caller that wants this press in
   * analytics must report it in `onClick`. It doesn't depend on `primaryCTA` being there.
   */
  secondaryCTA?: Action;
  /** The names of the close icon and of the first button for analytics. */
  labels?: { close: string; primary: string };
}

/**
 * Used when a caller passes no `labels`. The default stands in for the whole object, so a caller
 * that changes one name must pass both.
 */
const usualLabels = {
  close: "togo delivery unavailable modal|close icon",
  primary: "togo delivery unavailable modal|switch to pickup cta",
};

/** An error dialog for deliveries, with up to two buttons. */
export const BaseErrorDialogue = observer(function BaseErrorDialogue(
  props: BaseErrorDialogueProps,
) {
  const isNarrow = useIsNarrow();
  const { onClose, title, primaryCTA, secondaryCTA, labels = usualLabels } = props;
  return (
    <Modal backdropColor="rgba(0,0,0,0.4)" isOpen={props.isOpen} onClose={() => onClose()}>
      <ModalContent bg="modalLightBg" maxW="420px">
        <ModalHeader bg="emptyCartHeaderBgColor" py={4}>
          <Text isMobile={isNarrow} variant="deliveryUnavailableModalTitle">
            {props.headerTitle}
          </Text>
        </ModalHeader>
        <TrackComp dataLinkInfo={labels.close}>
          <IconButton
            iconName="close"
            iconSize={20}
            label="Close"
            onPress={() => onClose()}
            position="absolute"
            right={1}
            top={1}
          />
        </TrackComp>
        <ModalBody alignItems="center" pb={6} pt={5} px={5} space={3}>
          <BrandIcon alt="" height={64} iconName="exception" width={64} />
          {title ? (
            <Text color="role.heading" variant="deliveryUnavailableModalSubHeading">
              {title}
            </Text>
          ) : null}
          <Text color="modalTextColor" textAlign="center">
            {props.bodyText}
          </Text>
          {props.children}
          {primaryCTA && (
            <TrackComp dataLinkInfo={labels.primary}>
              <Button
                isMobile={isNarrow}
                onPress={() => primaryCTA.onClick()}
                py={2.5}
                variant="deliveryUnavailableModalSwitchToPickupBtn"
              >
                {primaryCTA.label}
              </Button>
            </TrackComp>
          )}
          {secondaryCTA && (
            <Pressable justifyContent="center" minH="44px" onPress={() => secondaryCTA.onClick()}>
              <Text color="secondary.300" fontSize={16} textDecoration="underline">
                {secondaryCTA.label}
              </Text>
            </Pressable>
          )}
        </ModalBody>
      </ModalContent>
    </Modal>
  );
});
