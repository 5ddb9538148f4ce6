import type { ReactNode } from "react";
import { ScrollView } from "react-native";

interface PanelScrollProps {
  contentStyle: object;
  children: ReactNode;
}

/** The inside of a panel that is as high as its content, and scrolls where the screen is too low. */
export const PanelScroll = ({ contentStyle, children }: PanelScrollProps) => (
  <ScrollView
    alwaysBounceVertical={false}
    contentContainerStyle={contentStyle}
    keyboardShouldPersistTaps="handled"
    style={{ flexGrow: 0, flexShrink: 1 }}
  >
    {children}
  </ScrollView>
);
