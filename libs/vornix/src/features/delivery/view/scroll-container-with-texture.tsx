/*
 * Lays out a delivery page as a scroll view over a plain background or the brand's texture. The
 * texture lies outside the scroll view, so it stays in place while the content moves. On wide
 * screens the footer follows the children and scrolls with them, and on narrow ones it's left out.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ground } from "./ground";

interface ScrollContainerWithTextureProps {
  children: ReactNode;
  /** Uses a plain background instead of the brand's texture. */
  showBackgroundWhite?: boolean;
}

/** The scrollable content of a delivery page. */
export const ScrollContainerWithTexture = ({
  children,
  showBackgroundWhite = false,
}: ScrollContainerWithTextureProps) => (
  <Box bg={showBackgroundWhite ? "backgroundWhite" : undefined} flex={1}>
    {!showBackgroundWhite && (
      <BrandImage alt="" fileName="bg-texture" resizeMode="repeat" style={ground} />
    )}
    <ScrollView
      contentContainerStyle={styles.content}
      flex={1}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {children}
      {!useIsNarrow() && <BrandFooter />}
    </ScrollView>
  </Box>
);

/**
 * Lets short content grow to the height of the view, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
