import { type ReactNode, useEffect, useRef } from "react";
import { View } from "react-native";

interface ScrollIntoViewProps {
  isWanted: boolean;
  children: ReactNode;
}

/**
 * Scrolls to its content in a browser when `isWanted` turns true, because the content may be below
 * the visible area.
 */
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
