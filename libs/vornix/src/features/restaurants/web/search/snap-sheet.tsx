import { type ReactNode, useRef, useState } from "react";
import type { View } from "react-native";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { useBrowserEvents } from "../map/use-browser-events";

interface SnapSheetProps {
  /**
   * The possible heights in percent of the page, lowest first. With a single height, the sheet
   * can't be moved.
   */
  heights: readonly number[];
  header?: ReactNode;
  children: ReactNode;
}

const drag = ["pointerdown", "pointermove", "pointerup", "pointercancel"];
/** Smaller movements, in pixels, are a press and not a drag. */
const STILL = 6;

/** A sheet over the lower part of its page. Pressing or dragging its bar changes the height. */
export function SnapSheet({ heights, header, children }: SnapSheetProps) {
  const [index, setIndex] = useState(0);
  const [drawn, setDrawn] = useState<number>();
  const start = useRef<{ y: number; percent: number }>(undefined);
  const bar = useRef<View>(null);
  const resting = heights[Math.min(index, heights.length - 1)];
  const height = drawn ?? resting;

  useBrowserEvents(bar, drag, (event) => {
    const { type, clientY: y, pointerId } = event as PointerEvent;
    if (type === "pointerdown") {
      (event.currentTarget as HTMLElement).setPointerCapture(pointerId);
      const page = (event.currentTarget as HTMLElement).parentElement?.parentElement;
      start.current = { y, percent: (page?.clientHeight || 1) / 100 };
      return;
    }
    if (!start.current) return;
    const moved = start.current.y - y;
    const wanted = resting + moved / start.current.percent;
    const [lowest, highest] = [heights[0], heights[heights.length - 1]];
    if (type === "pointermove") {
      if (Math.abs(moved) > STILL || drawn !== undefined)
        setDrawn(Math.max(lowest, Math.min(highest, wanted)));
      return;
    }
    start.current = undefined;
    if (drawn === undefined) return;
    setIndex(drawn > (lowest + highest) / 2 ? heights.length - 1 : 0);
    setDrawn(undefined);
  });
  const isHigh = index > 0;
  return (
    <Box
      bg="role.card"
      bottom={0}
      left={0}
      overflow="hidden"
      position="absolute"
      right={0}
      roundedTop={20}
      shadow={5}
      style={{
        height: `${height}%`,
        ...({ transition: drawn === undefined ? "height 250ms" : "none" } as object),
      }}
      zIndex={50}
    >
      <Pressable
        ref={bar}
        accessibilityLabel={
          isHigh
            ? t("accessibility.button.lower_locations", "Show more of the map")
            : t("accessibility.button.raise_locations", "Show more of the list")
        }
        alignItems="center"
        aria-expanded={isHigh}
        disabled={heights.length < 2}
        height="28px"
        justifyContent="center"
        onPress={() => setIndex(isHigh ? 0 : heights.length - 1)}
        style={{ touchAction: "none" } as object}
      >
        <Box bg="themeSectionSeparator" borderRadius={2} height="4px" width="40px" />
      </Pressable>
      {header}
      <Box flex={1}>{children}</Box>
    </Box>
  );
}
