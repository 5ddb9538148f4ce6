import { type RefObject, useRef, useState } from "react";
import { Animated, PanResponder, type PanResponderInstance, type View } from "react-native";
import { useLatest } from "../elements/use-latest";
import { moveTo } from "./motion";

/** A sheet is taken by its upper edge, so that what it holds can still scroll. */
const gripHeight = 64;
/** How much of its height, or how fast (in points each millisecond), sends a sheet away. */
const farEnough = 0.3;
const fastEnough = 0.6;
/** Milliseconds in which the sheet's owner closes it, or doesn't. */
const answerTime = 100;

interface DragDown {
  sheet: RefObject<View | null>;
  /** How far below its place the sheet is held. */
  offset: Animated.Value;
  handlers: PanResponderInstance["panHandlers"];
}

/** Lets a sheet be dragged down by its upper edge, and calls `onDismiss` when it is let go low. */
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
        const isSentAway = dy > latest.current.height * farEnough || vy > fastEnough;
        if (!isSentAway) return settle();
        latest.current.onDismiss?.();
        // Its owner may want to keep it open: then it comes back.
        setTimeout(() => latest.current.isClosing || settle(), answerTime);
      },
      onPanResponderTerminate: settle,
    });
  });
  return { sheet, offset, handlers: responder.panHandlers };
}
