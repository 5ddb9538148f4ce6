import { View, type ViewProps } from "react-native";

export interface ReachableProps extends ViewProps {
  isReachable: boolean;
  /** A guest who is typing in it may go on all the same, as phones let them under the busy veil. */
  keepsTyping?: boolean;
  ref?: React.Ref<View>;
}

/** A view that can be taken away from screen readers with all that it holds, while it stays visible. */
export function Reachable({ isReachable, keepsTyping: _, ...props }: ReachableProps) {
  return (
    <View
      accessibilityElementsHidden={!isReachable}
      importantForAccessibility={isReachable ? "auto" : "no-hide-descendants"}
      {...props}
    />
  );
}
