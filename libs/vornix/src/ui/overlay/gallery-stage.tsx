import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ThemeProvider } from "../style/theme-provider";
import { OverlayHost } from "./overlay-host";

const theme = { colors: {} };

/** A screen of its own for one piece of the gallery. */
export function GalleryStage({ children }: { children: ReactNode }) {
  return (
    <ThemeProvider platform="ios" theme={theme}>
      <View style={styles.stage}>
        <OverlayHost>
          <View style={styles.screen}>{children}</View>
        </OverlayHost>
      </View>
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({
  stage: { minHeight: 420, flex: 1, borderBottomWidth: 1, borderColor: "#D4D4D8" },
  screen: { flex: 1, padding: 16, gap: 16, alignItems: "flex-start" },
});
