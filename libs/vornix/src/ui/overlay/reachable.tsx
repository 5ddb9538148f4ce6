import { View, type ViewProps } from "react-native";

export interface ReachableProps extends ViewProps {
  isReachable: boolean;
  /** In browsers, lets the guest go on typing in a field inside. */
  keepsTyping?: boolean;
  ref?: React.Ref<View>;
}

/** A view whose content can be hidden from screen readers while it stays visible. */
export function Reachable({ isReachable, keepsTyping: _, ...props }: ReachableProps) {
  return (
    <View
      accessibilityElementsHidden={!isReachable}
      importantForAccessibility={isReachable ? "auto" : "no-hide-descendants"}
      {...props}
    />
  );
}
