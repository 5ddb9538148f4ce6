import { AccessibilityInfo, Animated, Easing, Platform } from "react-native";

/**
 * Short movements for what opens and closes. A guest who asked the system for less motion gets
 * none: the value jumps to its end.
 */
const duration = 200;

let isReduced = true;

async function readSetting(): Promise<void> {
  isReduced = await AccessibilityInfo.isReduceMotionEnabled();
}

void readSetting();
AccessibilityInfo.addEventListener("reduceMotionChanged", () => void readSetting());

interface Move {
  /** The value sets a size. Phones can animate only what leaves the layout alone by themselves. */
  isLayout?: boolean;
  onEnd?: () => void;
}

export function moveTo(value: Animated.Value, end: number, { isLayout, onEnd }: Move = {}): void {
  if (isReduced) {
    value.stopAnimation();
    value.setValue(end);
    onEnd?.();
    return;
  }
  Animated.timing(value, {
    toValue: end,
    duration,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: Platform.OS !== "web" && !isLayout,
  }).start(({ finished }) => {
    if (finished) onEnd?.();
  });
}
