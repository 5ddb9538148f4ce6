import type { ReactNode } from "react";
import { ScrollView } from "react-native";

interface PanelScrollProps {
  contentStyle: object;
  children: ReactNode;
}

/** The content of a panel, which scrolls if it is too high. */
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
