import { observer } from "mobx-react-lite";
import { Animated, StyleSheet, useWindowDimensions } from "react-native";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { VStack } from "vornix/ui/elements/stack";
import { Backdrop } from "vornix/ui/overlay/backdrop";
import { Overlay } from "vornix/ui/overlay/overlay";
import { useOverlay } from "vornix/ui/overlay/overlay-context";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { CartBody, type CartMessages } from "./cart-body";
import { MiniCartHeader } from "./mini-cart-header";

interface CartPanelProps extends CartMessages {
  isOpen: boolean;
  onClose: () => void;
  onAddMore: () => void;
}

/** The cart over the page: on wide windows along its right edge. */
export const CartPanel = ({ isOpen, onClose, ...body }: CartPanelProps) => (
  <Overlay isOpen={isOpen} onBack={onClose}>
    <Backdrop color="transparent" onPress={onClose} />
    <Panel onClose={onClose} {...body} />
  </Overlay>
);

const Panel = observer(function Panel({ onClose, ...body }: Omit<CartPanelProps, "isOpen">) {
  const { orderSettingsModel } = useMenuList();
  const window = useWindowDimensions();
  const width = useIsMobile() ? window.width : 425;
  const slide = useOverlay().progress.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <Animated.View style={[styles.panel, { width, transform: [{ translateX: slide }] }]}>
      <VStack
        accessibilityLabel="Cart"
        aria-modal
        bg="modalLightBg"
        flex={1}
        role="dialog"
        shadow={9}
        tabIndex={-1}
      >
        <MiniCartHeader
          onClosePress={onClose}
          onPress={() => {
            orderSettingsModel.showTimeSidebar = true;
          }}
        />
        <CartBody {...body} />
      </VStack>
    </Animated.View>
  );
});

const styles = StyleSheet.create({ panel: { bottom: 0, position: "absolute", right: 0, top: 0 } });
