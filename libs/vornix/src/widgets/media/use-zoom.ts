/*
 * Turns touches on a picture into a scale and an offset. One pan responder is created for the
 * component's lifetime and keeps its position in plain variables, so gestures move the animated
 * values without rendering again. On grant it notes where the gesture starts, moves are measured
 * from there, and release decides between closing, a double tap and settling within the limits.
 */
import { useState } from "react";
import {
  Animated,
  type GestureResponderEvent,
  PanResponder,
  type PanResponderGestureState,
} from "react-native";
import { useLatest } from "vornix/ui/elements/use-latest";
import { clampOffset, clampScale, fitInside, type Size } from "./zoom-geometry";

/**
 * The longest time between the releases of two taps, in milliseconds.
 */
const doubleTapTime = 300;
const doubleTapScale = 2.5;
/**
 * A swipe down closes an unzoomed picture if the swipe is longer than `minDistance` (in points) or
 * faster than `minSpeed` (in points per millisecond).
 */
const minDistance = 120;
const minSpeed = 0.8;

interface Zoom {
  frame: Size;
  /** The picture's width divided by its height. */
  ratio: number;
  onSwipeDown: () => void;
}

/**
 * Returns the distance between the first two fingers, or 0 with fewer than two. The gesture code
 * takes 0 to mean that this isn't a pinch.
 */
function spread({ nativeEvent: { touches } }: GestureResponderEvent): number {
  const [one, other] = touches;
  return other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0;
}

/** Handles pinching, dragging and double taps on a picture, and the swipe down that closes it. */
export function useZoom(zoom: Zoom) {
  // The responder below is created only once, so it must read the frame, ratio and callback
  // through this reference rather than keep those of the first render.
  const latest = useLatest(zoom);

  const [{ scale, offset, responder }] = useState(() => {
    const scale = new Animated.Value(1);
    const offset = new Animated.ValueXY();
    // Holds the last placed position, already limited. The start below is a copy of it from the
    // beginning of the gesture.
    const now = { scale: 1, x: 0, y: 0 };
    let start = { ...now, spread: 0 };
    let lastTap = 0;

    const place = (next: typeof now) => {
      const { frame, ratio } = latest.current;
      const picture = fitInside(ratio, frame);
      // The scale must be limited first, because the room for moving depends on it. Zooming out
      // thus also pulls the picture back within its edges.
      now.scale = clampScale(next.scale);
      now.x = clampOffset(next.x, now.scale, picture.width, frame.width);
      now.y = clampOffset(next.y, now.scale, picture.height, frame.height);
      scale.setValue(now.scale);
      offset.setValue({ x: now.x, y: now.y });
    };

    const move = (event: GestureResponderEvent, { dx, dy }: PanResponderGestureState) => {
      const fingers = spread(event);
      // If the second finger comes down after the gesture began, the pinch starts from here;
      // otherwise the next line would divide by 0. Fingers that go from 100 to 150 points apart
      // then scale the picture by 1.5.
      if (fingers && !start.spread) start = { ...now, spread: fingers };
      // Once a gesture has been a pinch, the finger that remains is ignored, so the picture
      // doesn't jump. Dragging an unzoomed picture only previews the swipe: it moves the offset
      // but leaves the stored position alone.
      if (fingers) place({ ...now, scale: (start.scale * fingers) / start.spread });
      else if (start.spread) return;
      else if (now.scale > 1) place({ ...now, x: start.x + dx, y: start.y + dy });
      else offset.setValue({ x: 0, y: Math.max(0, dy) });
    };

    const release = (event: GestureResponderEvent, { dx, dy, vy }: PanResponderGestureState) => {
      const { timeStamp } = event;
      const isTap = Math.hypot(dx, dy) < 8 && !start.spread;
      // Only an unzoomed picture can be swiped away, since dragging a zoomed one down moves it.
      const isSentAway = now.scale === 1 && !start.spread && (dy > minDistance || vy > minSpeed);
      if (isSentAway) latest.current.onSwipeDown();
      else if (isTap && timeStamp - lastTap < doubleTapTime)
        place({ scale: now.scale > 1 ? 1 : doubleTapScale, x: 0, y: 0 });
      else place(now);
      // Anything but a tap resets the time, so a drag between two taps keeps them from counting as
      // a double tap.
      lastTap = isTap ? timeStamp : 0;
    };

    const responder = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderGrant: (event) => {
        start = { ...now, spread: spread(event) };
      },
      onPanResponderMove: move,
      onPanResponderRelease: release,
      // If something else takes over the gesture, the picture returns to its last stored position,
      // which also undoes a half-finished swipe.
      onPanResponderTerminate: () => place(now),
    });
    return { scale, offset, responder };
  });
  // Moving comes before scaling in the list, so the offset is in screen points and isn't
  // multiplied by the scale. The limits in place rely on this.
  return {
    handlers: responder.panHandlers,
    transform: [{ translateX: offset.x }, { translateY: offset.y }, { scale }],
  };
}
