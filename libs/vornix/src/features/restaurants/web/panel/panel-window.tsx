import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Animated } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Glyph } from "vornix/ui/overlay/glyph";
import { Overlay } from "vornix/ui/overlay/overlay";
import { useOverlay } from "vornix/ui/overlay/overlay-context";

interface PanelWindowProps {
  children: ReactNode;
}

/** The window of the search panel, which covers the whole page. */
export const PanelWindow = observer(function PanelWindow({ children }: PanelWindowProps) {
  const { isLocationSelectionMandatory, menuListModel, orderSettingsModel } = useMenuList();
  /** Undefined if the guest must choose a restaurant. */
  const close = isLocationSelectionMandatory
    ? undefined
    : () => {
        orderSettingsModel.showRestaurantSearchModal = false;
        // The dish that the guest wanted to add before choosing a restaurant.
        menuListModel.setItemSelectedForAdding();
      };
  return (
    <Overlay isOpen={orderSettingsModel.showRestaurantSearchModal} onBack={close}>
      <Content>
        {children}
        {close && <CloseButton onPress={close} />}
      </Content>
    </Overlay>
  );
});

function Content({ children }: PanelWindowProps) {
  const { progress } = useOverlay();
  return (
    <Animated.View style={{ flex: 1, opacity: progress }}>
      <Box
        accessibilityLabel={t("text.locationsearch.headertitle", "Find a Restaurant")}
        aria-modal
        bg="role.card"
        flex={1}
        role="dialog"
        tabIndex={-1}
      >
        {children}
      </Box>
    </Animated.View>
  );
}

const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityLabel={t("accessibility.button.close_locations", "Close")}
    alignItems="center"
    bg="black"
    borderRadius={24}
    boxSize={{ base: "44px", md: "48px" }}
    justifyContent="center"
    onPress={onPress}
    position="absolute"
    right={3}
    top={3}
    zIndex={200}
  >
    <Glyph boxSize="20px" color="white" name="close" />
  </Pressable>
);
