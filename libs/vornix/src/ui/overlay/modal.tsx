import { createContext, type ReactNode, use, useId, useMemo } from "react";
import { Animated, KeyboardAvoidingView, StyleSheet } from "react-native";
import { type BoxProps, createBox } from "../elements/create-box";
import type { Color } from "../style/style-types";
import { Backdrop } from "./backdrop";
import { Overlay } from "./overlay";
import { useOverlay } from "./overlay-context";
import type { OverlayLayer } from "./overlay-stack";
import { useInsets } from "./use-insets";

/**
 * How the guest closed the modal: by a press outside, by the back action or Escape, or by the close
 * button.
 */
export type DismissReason = "backdrop" | "back" | "closeButton";

interface ModalProps extends BoxProps {
  isOpen: boolean;
  /** Called when the guest wants to close the modal. To close it, clear `isOpen`. */
  onClose?: (reason: DismissReason) => void;
  children: ReactNode;
  layer?: OverlayLayer;
  /** In the app, keeps the modal above the keyboard. */
  avoidKeyboard?: boolean;
  backdropColor?: Color;
}

interface ModalValue {
  titleId: string;
  size: ModalProps["size"];
  onClose?: (reason: DismissReason) => void;
}

const ModalContext = createContext<ModalValue>({ titleId: "", size: undefined });
export const useModal = () => use(ModalContext);

/** A panel over the screen, which blocks everything beneath it. */
export function Modal(props: ModalProps) {
  const { isOpen, onClose, children, layer, avoidKeyboard, backdropColor, ...frame } = props;
  const titleId = useId();
  const value = useMemo(
    () => ({ titleId, size: frame.size, onClose }),
    [titleId, frame.size, onClose],
  );
  return (
    <Overlay isOpen={isOpen} layer={layer} onBack={onClose && (() => onClose("back"))}>
      <ModalContext value={value}>
        <Backdrop color={backdropColor} onPress={onClose && (() => onClose("backdrop"))} />
        <KeyboardAvoidingView
          behavior="padding"
          enabled={avoidKeyboard ?? false}
          pointerEvents="box-none"
          style={styles.fill}
        >
          <ModalFrame {...frame}>{children}</ModalFrame>
        </KeyboardAvoidingView>
      </ModalContext>
    </Overlay>
  );
}

const Frame = createBox("Modal", {
  baseStyle: { flex: 1, width: "100%", alignSelf: "center", justifyContent: "center" },
});

/** The area around the panel, which slides up a little when it opens. */
function ModalFrame(props: BoxProps) {
  const { progress } = useOverlay();
  const { top, bottom } = useInsets();
  const rise = progress.interpolate({ inputRange: [0, 1], outputRange: [12, 0] });
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        styles.fill,
        { paddingTop: top + 16, paddingBottom: bottom + 16 },
        { opacity: progress, transform: [{ translateY: rise }] },
      ]}
    >
      <Frame pointerEvents="box-none" {...props} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
