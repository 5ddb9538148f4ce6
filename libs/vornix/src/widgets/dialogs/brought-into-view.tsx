import { type ReactNode, useEffect, useRef } from "react";
import { View } from "react-native";

interface BroughtIntoViewProps {
  isWanted: boolean;
  children: ReactNode;
}

/** Content that the guest has just asked for, perhaps further down. A browser scrolls to it. */
export function BroughtIntoView({ isWanted, children }: BroughtIntoViewProps) {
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
