import { View, type ViewProps } from "react-native";

export interface ReachableProps extends ViewProps {
  isReachable: boolean;
  ref?: React.Ref<View>;
}

/** A view that can be taken away from screen readers with all that it holds, while it stays visible. */
export function Reachable({ isReachable, ...props }: ReachableProps) {
  return (
    <View
      accessibilityElementsHidden={!isReachable}
      importantForAccessibility={isReachable ? "auto" : "no-hide-descendants"}
      {...props}
    />
  );
}
