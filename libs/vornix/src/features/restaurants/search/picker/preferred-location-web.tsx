import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { Glyph } from "vornix/ui/overlay/glyph";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalCloseButton, ModalContent } from "vornix/ui/overlay/modal-parts";
import { useInsets } from "vornix/ui/overlay/use-insets";
import {
  PreferredLocationNonMap,
  type PreferredLocationNonMapProps,
} from "./preferred-location-non-map";

export interface PreferredLocationWebProps extends PreferredLocationNonMapProps {
  isModalOpen: boolean;
  onModalClose: () => void;
  disableCloseButton?: boolean;
  /** Shows the list by state instead of `children`. Without `children`, the list always shows. */
  showAllLocations?: boolean;
  /** The picker with a map. */
  children?: ReactNode;
}

/** The dialog to choose a restaurant. */
export function PreferredLocationWeb(props: PreferredLocationWebProps) {
  const { isModalOpen, onModalClose, disableCloseButton, showAllLocations, children } = props;
  const { bottom } = useInsets();
  const isByState = showAllLocations || !children;
  return (
    <Modal isOpen={isModalOpen} onClose={onModalClose} size="full">
      <ModalContent
        accessibilityLabel={t("reservation_text_find.restaurant", "Find a Restaurant")}
        bg="preferredLocationModalContentColor"
        borderBottomRadius={0}
        flex={1}
        // Extends the dialog to the lower edge of the screen.
        mb={`${-16 - bottom}px`}
        width="100%"
      >
        {isByState ? <PreferredLocationNonMap {...props} /> : children}
        {!disableCloseButton && (
          <ModalCloseButton right={3} top={{ base: isByState ? "14px" : 1, md: "14px" }}>
            <Glyph
              boxSize="22px"
              color={isByState ? "preferredLocationCloseButtonIconColor" : "locationSearchTitle"}
              name="close"
            />
          </ModalCloseButton>
        )}
      </ModalContent>
    </Modal>
  );
}
