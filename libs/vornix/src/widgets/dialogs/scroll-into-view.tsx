import { type ReactNode, useEffect, useRef } from "react";
import { View } from "react-native";

interface ScrollIntoViewProps {
  isWanted: boolean;
  children: ReactNode;
}

/** Scrolls to its content when `isWanted` turns true. Works only in browsers. */
export function ScrollIntoView({ isWanted, children }: ScrollIntoViewProps) {
  const ref = useRef<View & Partial<Pick<Element, "scrollIntoView">>>(null);
  useEffect(() => {
    if (isWanted) ref.current?.scrollIntoView?.({ behavior: "smooth", block: "center" });
  }, [isWanted]);
  return (
    <View ref={ref} style={{ marginTop: 16 }}>
      {children}
    </View>
  );
}
