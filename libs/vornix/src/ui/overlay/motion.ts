import { AccessibilityInfo, Animated, Easing, Platform } from "react-native";

/** In milliseconds. */
const duration = 200;

let isReduced = true;

async function readSetting(): Promise<void> {
  isReduced = await AccessibilityInfo.isReduceMotionEnabled();
}

void readSetting();
AccessibilityInfo.addEventListener("reduceMotionChanged", () => void readSetting());

interface Move {
  /** Set this if the value changes the layout, which phones can't animate natively. */
  isLayout?: boolean;
  onEnd?: () => void;
}

/**
 * Animates a value, such as the progress of an opening overlay. If the device's settings reduce
 * motion, the value jumps to its end.
 */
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
