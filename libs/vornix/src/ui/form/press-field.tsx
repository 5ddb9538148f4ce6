import type { ReactNode } from "react";
import { View } from "react-native";
import { Pressable, type PressableProps } from "../elements/pressable";

interface PressFieldProps extends PressableProps {
  /** The field's name and what it shows. */
  reading: string;
  children: ReactNode;
}

/**
 * Makes a button of a field in which nothing can be typed, because a phone doesn't report touches
 * on such a field. It answers at the end of a touch: one that scrolls the page is none.
 */
export function PressField({ reading, children, ...props }: PressFieldProps) {
  return (
    <Pressable
      accessibilityLabel={reading}
      accessibilityRole="button"
      alignSelf="stretch"
      flex={1}
      {...props}
    >
      <View
        aria-hidden
        pointerEvents="none"
        style={{ flex: 1, flexDirection: "row", alignItems: "center" }}
      >
        {children}
      </View>
    </Pressable>
  );
}
