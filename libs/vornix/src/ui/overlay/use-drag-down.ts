import { type RefObject, useRef, useState } from "react";
import { Animated, PanResponder, type PanResponderInstance, type View } from "react-native";
import { useLatest } from "../elements/use-latest";
import { moveTo } from "./motion";

/**
 * Height of the area at the top of the sheet that starts a drag. Below it, the content can still
 * scroll.
 */
const gripHeight = 64;
/** A drag beyond this share of the sheet's height closes the sheet. */
const minDistance = 0.3;
/** A drag that is faster than this closes the sheet, in points per millisecond. */
const minSpeed = 0.6;
/** Time for the owner to close the sheet after `onDismiss`, in milliseconds. */
const closeDelay = 100;

interface DragDown {
  sheet: RefObject<View | null>;
  /** The distance that the sheet has been dragged down. */
  offset: Animated.Value;
  handlers: PanResponderInstance["panHandlers"];
}

/**
 * Lets the guest drag a sheet down by its top, and calls `onDismiss` if it is released low enough
 * or fast enough.
 */
export function useDragDown(height: number, isClosing: boolean, onDismiss?: () => void): DragDown {
  const sheet = useRef<View>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const latest = useLatest({ height, isClosing, onDismiss });

  const [responder] = useState(() => {
    let fromEdge = Number.POSITIVE_INFINITY;
    const settle = () => moveTo(offset, 0);
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => {
        fromEdge = Number.POSITIVE_INFINITY;
        const { pageY } = nativeEvent;
        sheet.current?.measureInWindow((_x, y) => {
          fromEdge = pageY - y;
        });
        return false;
      },
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        latest.current.onDismiss !== undefined &&
        fromEdge <= gripHeight &&
        dy > 6 &&
        dy > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_event, { dy, vy }) => {
        const isSentAway = dy > latest.current.height * minDistance || vy > minSpeed;
        if (!isSentAway) return settle();
        latest.current.onDismiss?.();
        // Moves the sheet back if its owner keeps it open.
        setTimeout(() => latest.current.isClosing || settle(), closeDelay);
      },
      onPanResponderTerminate: settle,
    });
  });
  return { sheet, offset, handlers: responder.panHandlers };
}
