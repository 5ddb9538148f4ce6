import { type ReactNode, useEffect, useState } from "react";
import { Animated, View } from "react-native";
import { moveTo } from "./motion";

interface CollapseProps {
  isOpen: boolean;
  children: ReactNode;
}

/** An area that unfolds to the height of its content. While folded, it holds nothing. */
export function Collapse({ isOpen, children }: CollapseProps) {
  const [progress] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [height, setHeight] = useState(0);
  const [wasOpen, setWasOpen] = useState(isOpen);
  useEffect(() => {
    moveTo(progress, isOpen ? 1 : 0, { isLayout: true, onEnd: () => setWasOpen(isOpen) });
  }, [isOpen, progress]);

  const isMoving = wasOpen !== isOpen;
  if (!isOpen && !isMoving) return null;
  return (
    <Animated.View
      style={isMoving && { height: Animated.multiply(progress, height), overflow: "hidden" }}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  );
}
