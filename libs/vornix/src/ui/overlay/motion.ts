import { AccessibilityInfo, Animated, Easing, Platform } from "react-native";

/**
 * Short movements for what opens and closes. A guest who asked the system for less motion gets
 * none: the value jumps to its end.
 */
const duration = 200;

/** Browsers animate in script; phones do it beside the script, so that it never stutters. */
export const useNativeDriver = Platform.OS !== "web";

let isReduced = true;

async function readSetting(): Promise<void> {
  isReduced = await AccessibilityInfo.isReduceMotionEnabled();
}

void readSetting();
AccessibilityInfo.addEventListener("reduceMotionChanged", () => void readSetting());

export function moveTo(value: Animated.Value, end: number, onEnd?: () => void): void {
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
    useNativeDriver,
  }).start(({ finished }) => {
    if (finished) onEnd?.();
  });
}
