import { type ReactNode, type RefObject, useRef, useState } from "react";
import { Animated, Keyboard, StyleSheet, View, type ViewStyle } from "react-native";
import { useScrolling } from "./focus-and-back";
import { useOverlay } from "./overlay-context";
import { type Placement, placePopover, type Rectangle } from "./place-popover";
import { useInsets } from "./use-insets";

/** The panel's position relative to its anchor. */
export interface AnchorPosition {
  anchor: RefObject<View | null>;
  placement?: Placement;
  /** Distance from the anchor, in points. */
  offset?: number;
  /** Shift along the anchor's side, in points. */
  crossOffset?: number;
  hasArrow?: boolean;
  /** Default: the panel's colour. */
  arrowColor?: string;
}

interface AnchoredPanelProps extends AnchorPosition {
  /** The style of the panel in `children`. The arrow takes its default colour from it. */
  style: object;
  children: ReactNode;
}

const screenMargin = 8;
const arrowSize = 12;

const measure = (view: View) =>
  new Promise<Rectangle>((resolve) => {
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

/** A panel next to its anchor. If it doesn't fit there, it may move to the opposite side. */
export function AnchoredPanel(props: AnchoredPanelProps) {
  const { anchor, placement = "bottom", offset = 0, crossOffset = 0, hasArrow = false } = props;
  const { progress } = useOverlay();
  const insets = useInsets();
  const frame = useRef<View>(null);
  const [screen, setScreen] = useState<{ anchor: Rectangle; area: Rectangle }>();
  const [size, setSize] = useState<{ width: number; height: number }>();

  async function measureScreen() {
    if (!anchor.current || !frame.current) return;
    const [target, whole] = await Promise.all([measure(anchor.current), measure(frame.current)]);
    // Leaves out the area of an open keyboard on phones.
    const keyboardTop = Keyboard.metrics?.()?.screenY ?? Number.POSITIVE_INFINITY;
    const bottom = Math.min(whole.y + whole.height - insets.bottom, keyboardTop);
    setScreen({
      anchor: { ...target, x: target.x - whole.x, y: target.y - whole.y },
      area: {
        x: insets.left + screenMargin,
        y: insets.top + screenMargin,
        width: whole.width - insets.left - insets.right - 2 * screenMargin,
        height: bottom - whole.y - insets.top - 2 * screenMargin,
      },
    });
  }

  useScrolling(measureScreen);

  const place =
    screen &&
    size &&
    placePopover({
      ...screen,
      size,
      placement,
      offset: offset + (hasArrow ? arrowSize / 2 : 0),
      crossOffset,
      arrowInset: arrowSize,
    });
  const { backgroundColor: panelColor } = StyleSheet.flatten(props.style) as ViewStyle;
  const backgroundColor = props.arrowColor ?? panelColor;
  return (
    <View onLayout={measureScreen} pointerEvents="box-none" ref={frame} style={styles.frame}>
      <Animated.View
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[
          styles.panel,
          { maxWidth: screen?.area.width, maxHeight: screen?.area.height },
          place ? { left: place.x, top: place.y, opacity: progress } : styles.unplaced,
        ]}
      >
        {place && hasArrow && (
          <View style={[styles.arrow, arrowEdge(place.side, place.arrow), { backgroundColor }]} />
        )}
        {props.children}
      </Animated.View>
    </View>
  );
}

/** Positions the arrow: a rotated square, half hidden by the panel's edge. */
function arrowEdge(side: string, middle: number): ViewStyle {
  const along = middle - arrowSize / 2;
  const out = -arrowSize / 2 + 1;
  if (side === "top") return { left: along, bottom: out };
  if (side === "bottom") return { left: along, top: out };
  if (side === "left") return { top: along, right: out };
  return { top: along, left: out };
}

const styles = StyleSheet.create({
  frame: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
  panel: { position: "absolute" },
  unplaced: { opacity: 0 },
  arrow: {
    position: "absolute",
    width: arrowSize,
    height: arrowSize,
    transform: [{ rotate: "45deg" }],
  },
});
