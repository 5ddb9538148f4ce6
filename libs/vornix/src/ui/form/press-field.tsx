import type { ReactNode } from "react";
import { View } from "react-native";
import { Pressable, type PressableProps } from "../elements/pressable";

interface PressFieldProps extends PressableProps {
  /** The text for screen readers, such as the field's name and value. */
  reading: string;
  children: ReactNode;
}

/** A button around a read-only field, because phones don't report touches on such a field. */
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
