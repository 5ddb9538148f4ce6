import { type ReactNode, useEffect, useRef, useState } from "react";
import { Pressable, View } from "react-native";
import type { BoxProps } from "../elements/create-box";
import { Text } from "../elements/text";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import { AnchoredPanel, type AnchorPosition } from "./anchored-panel";
import { Backdrop } from "./backdrop";
import { Overlay } from "./overlay";

interface TooltipProps extends Omit<BoxProps, "children">, Omit<AnchorPosition, "anchor"> {
  label: string;
  children: ReactNode;
  /** Delay before it opens on hover or focus, in milliseconds. */
  openDelay?: number;
}

/**
 * Shows a label for its children while they are hovered or focused, and after a press that no
 * element inside handles.
 */
export function Tooltip({ label, children, openDelay = 300, ...props }: TooltipProps) {
  const anchor = useRef<View>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [openedBy, setOpenedBy] = useState<"rest" | "press" | null>(null);
  useEffect(() => () => clearTimeout(timer.current), []);

  function rest() {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setOpenedBy((now) => now ?? "rest"), openDelay);
  }
  function leave() {
    clearTimeout(timer.current);
    setOpenedBy((now) => (now === "rest" ? null : now));
  }
  const close = () => setOpenedBy(null);
  /** Ignores focus that isn't visible, such as focus restored after a press. */
  function focus({ target }: { target: unknown }) {
    if ((target as Partial<Element>).matches?.(":focus-visible")) rest();
  }
  const pointer = { onMouseEnter: rest, onMouseLeave: leave, onFocus: focus, onBlur: leave };
  return (
    <>
      <View ref={anchor} {...pointer}>
        <Pressable accessible={false} onPress={() => setOpenedBy((now) => now ?? "press")}>
          {children}
        </Pressable>
      </View>
      <Overlay
        hidesKeyboard={false}
        isBlocking={openedBy === "press"}
        isOpen={openedBy !== null}
        onBack={close}
      >
        {openedBy === "press" && <Backdrop color="transparent" onPress={close} />}
        <Bubble anchor={anchor} label={label} {...props} />
      </Overlay>
    </>
  );
}

const kind = defineElement("Tooltip", "view", {
  baseStyle: {
    bg: "gray.800",
    maxW: "280px",
    px: 3,
    py: 2,
    rounded: "sm",
    _text: { color: "white", fontSize: "xs" },
  },
});

type BubbleProps = Omit<BoxProps, "children"> & AnchorPosition & { label: string };

function Bubble({ anchor, placement, offset, crossOffset, hasArrow, ...props }: BubbleProps) {
  const { native, style, label } = useElement(kind, props);
  const beside = { anchor, placement, offset: offset ?? 4, crossOffset, hasArrow };
  return (
    <AnchoredPanel {...beside} style={style}>
      <View accessibilityLiveRegion="polite" role="tooltip" {...native} style={style}>
        <Text {...label}>{props.label}</Text>
      </View>
    </AnchoredPanel>
  );
}
