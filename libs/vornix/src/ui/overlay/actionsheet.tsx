import { createContext, type ReactNode, use, useId, useMemo, useState } from "react";
import {
  Animated,
  KeyboardAvoidingView,
  StyleSheet,
  useWindowDimensions,
  View,
} from "react-native";
import { Box } from "../elements/box";
import type { BoxProps } from "../elements/create-box";
import { withLabel } from "../elements/with-label";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { Color } from "../style/style-types";
import { Backdrop } from "./backdrop";
import { Overlay } from "./overlay";
import { useOverlay } from "./overlay-context";
import { useDragDown } from "./use-drag-down";
import { useInsets } from "./use-insets";

interface ActionsheetProps {
  isOpen: boolean;
  /** Called when the guest wants to close the sheet. To close it, clear `isOpen`. */
  onClose?: () => void;
  children: ReactNode;
  backdropColor?: Color;
}

interface SheetValue {
  onClose?: () => void;
  /** The id for the text that names the sheet for screen readers: `<Text nativeID={titleId}>`. */
  titleId?: string;
}

const SheetContext = createContext<SheetValue>({});
export const useSheet = () => use(SheetContext);

/** A panel at the bottom of the screen. */
export function Actionsheet({ isOpen, onClose, children, backdropColor }: ActionsheetProps) {
  const titleId = useId();
  const value = useMemo(() => ({ onClose, titleId }), [onClose, titleId]);
  return (
    <Overlay isOpen={isOpen} onBack={onClose}>
      <SheetContext value={value}>
        <Backdrop color={backdropColor} onPress={onClose && (() => onClose())} />
        {children}
      </SheetContext>
    </Overlay>
  );
}

const contentKind = defineElement("ActionsheetContent", "view", {
  baseStyle: { bg: "white", overflow: "hidden", px: 4, py: 2, roundedTop: "xl", width: "100%" },
});

export interface ActionsheetContentProps extends BoxProps {
  /** Shows a drag handle if the sheet has an `onClose`. */
  hasHandle?: boolean;
}

/** The sheet itself. In the app, it stays above the keyboard. */
export function ActionsheetContent({ hasHandle = true, ...props }: ActionsheetContentProps) {
  const { onClose, titleId } = useSheet();
  const { progress, isClosing } = useOverlay();
  const { top, bottom } = useInsets();
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const { sheet, offset, handlers } = useDragDown(height, isClosing, onClose);
  const { native, style, fill, label } = useElement(contentKind, props);

  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <KeyboardAvoidingView
      behavior="padding"
      pointerEvents="box-none"
      style={[styles.frame, { marginTop: top + 24 }]}
    >
      <Animated.View
        {...handlers}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        pointerEvents="box-none"
        ref={sheet}
        style={[styles.sheet, { transform: [{ translateY: Animated.add(slide, offset) }] }]}
      >
        <View
          aria-labelledby={props.accessibilityLabel ? undefined : titleId}
          aria-modal
          role="dialog"
          tabIndex={-1}
          {...native}
          style={[styles.sheet, style]}
        >
          {fill}
          {onClose && hasHandle && (
            <Box alignSelf="center" bg="gray.300" h="4px" my={2} rounded="full" w="40px" />
          )}
          {withLabel(props.children, label)}
          <View style={{ height: bottom }} />
        </View>
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: "flex-end" },
  // Keeps a mouse that drags the sheet from selecting its text.
  sheet: { flexShrink: 1, userSelect: "none" },
});
