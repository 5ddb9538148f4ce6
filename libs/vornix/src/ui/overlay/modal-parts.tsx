import { View } from "react-native";
import { type BoxProps, createBox } from "../elements/create-box";
import { createPressable, type PressableProps } from "../elements/create-pressable";
import { withLabel } from "../elements/with-label";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import { Glyph } from "./glyph";
import { useModal } from "./modal";
import { PanelScroll } from "./panel-scroll";
import { contentStyles, splitStyle } from "./split-style";

const Panel = createBox("ModalContent", {
  defaultProps: { size: "md" },
  baseStyle: {
    alignSelf: "center",
    bg: "white",
    flexShrink: 1,
    overflow: "hidden",
    rounded: "lg",
    width: "90%",
  },
  sizes: {
    sm: { maxW: 300 },
    md: { maxW: 380 },
    lg: { maxW: 520 },
    full: { width: "100%" },
  },
});

/** The modal's panel. Screen readers name it by its header or its `accessibilityLabel`. */
export function ModalContent(props: BoxProps) {
  const { titleId, size } = useModal();
  return (
    <Panel
      aria-labelledby={props.accessibilityLabel ? undefined : titleId}
      aria-modal
      role="dialog"
      size={size}
      tabIndex={-1}
      {...props}
    />
  );
}

const Header = createBox("ModalHeader", {
  baseStyle: {
    // Leaves room for the close button on the right, and the same on the left.
    px: "44px",
    // Aligns the title with the close button.
    pt: 4,
    pb: 2,
    _text: { fontSize: 18, fontWeight: "semibold", textAlign: "center" },
  },
});

export function ModalHeader(props: BoxProps) {
  return <Header aria-level={2} nativeID={useModal().titleId} role="heading" {...props} />;
}

const bodyKind = defineElement("ModalBody", "view", { baseStyle: { px: 5, py: 3 } });

/** The panel's content, which scrolls if it is too high. */
export function ModalBody(props: BoxProps) {
  const { native, style, fill, label } = useElement(bodyKind, props);
  const { outer, inner } = splitStyle(style, contentStyles);
  return (
    <View {...native} style={[{ flexShrink: 1 }, outer]}>
      {fill}
      <PanelScroll contentStyle={inner}>{withLabel(props.children, label)}</PanelScroll>
    </View>
  );
}

export const ModalFooter = createBox("ModalFooter", { baseStyle: { px: 5, pt: 2, pb: 5 } });

const Corner = createPressable("ModalCloseButton", {
  baseStyle: {
    alignItems: "center",
    boxSize: "44px",
    justifyContent: "center",
    position: "absolute",
    right: 1,
    top: 1,
    zIndex: 1,
  },
});

export function ModalCloseButton({ children, ...props }: PressableProps) {
  const { onClose } = useModal();
  return (
    <Corner accessibilityLabel="Close" onPress={() => onClose?.("closeButton")} {...props}>
      {children ?? <Glyph boxSize="22px" color="gray.600" name="close" />}
    </Corner>
  );
}
