import { type ReactNode, useEffect, useState } from "react";
import { Animated, View } from "react-native";
import { moveTo } from "../overlay/motion";
import { useLatest } from "./use-latest";

interface CollapseProps {
  isOpen: boolean;
  children?: ReactNode;
  onAnimationEnd?: () => void;
}

/** An area that expands to the height of its content. While collapsed, it renders no content. */
export function Collapse({ isOpen, children, onAnimationEnd }: CollapseProps) {
  const [progress] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [height, setHeight] = useState(0);
  const [move, setMove] = useState({ isOpen, isMoving: false });
  if (move.isOpen !== isOpen) setMove({ isOpen, isMoving: true });
  const latestEnd = useLatest(onAnimationEnd);

  const { isMoving } = move;
  useEffect(() => {
    if (!isMoving) return;
    const onEnd = () => {
      setMove({ isOpen, isMoving: false });
      latestEnd.current?.();
    };
    moveTo(progress, isOpen ? 1 : 0, { isLayout: true, onEnd });
  }, [isMoving, isOpen, latestEnd, progress]);

  if (!isOpen && !isMoving) return null;
  return (
    <Animated.View
      style={isMoving && { height: Animated.multiply(progress, height), overflow: "hidden" }}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  );
}
