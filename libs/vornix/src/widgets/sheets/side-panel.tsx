import type { ReactNode } from "react";
import { Animated, StyleSheet, useWindowDimensions } from "react-native";
import { VStack } from "vornix/ui/elements/stack";
import { Backdrop } from "vornix/ui/overlay/backdrop";
import { Overlay } from "vornix/ui/overlay/overlay";
import { useOverlay } from "vornix/ui/overlay/overlay-context";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

interface SidePanelProps {
  isOpen: boolean;
  onClose: () => void;
  /** The panel's name for screen readers. */
  label: string;
  /** The panel's width in wide windows, in points. */
  width?: number;
  children: ReactNode;
}

/** A panel that slides in from the right. In narrow windows, the panel covers the whole width. */
export const SidePanel = ({ isOpen, onClose, ...panel }: SidePanelProps) => (
  <Overlay isOpen={isOpen} onBack={onClose}>
    <Backdrop color="transparent" onPress={onClose} />
    <Panel {...panel} />
  </Overlay>
);

function Panel({ label, width: wide = 425, children }: Omit<SidePanelProps, "isOpen" | "onClose">) {
  const window = useWindowDimensions();
  const width = useIsNarrow() ? window.width : Math.min(wide, window.width);
  const { bottom, top } = useInsets();
  const slide = useOverlay().progress.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <Animated.View style={[styles.panel, { width, transform: [{ translateX: slide }] }]}>
      <VStack
        accessibilityLabel={label}
        aria-modal
        bg="modalLightBg"
        flex={1}
        pb={`${bottom}px`}
        pt={`${top}px`}
        role="dialog"
        shadow={9}
        tabIndex={-1}
      >
        {children}
      </VStack>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ panel: { bottom: 0, position: "absolute", right: 0, top: 0 } });
