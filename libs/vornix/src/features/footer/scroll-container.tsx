import type { ReactNode, Ref } from "react";
import { type ScrollView as NativeScrollView, useWindowDimensions, type View } from "react-native";
import { extractNumberFromPixels } from "vornix/foundation/conversions";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandFooter } from "./brand-footer";

interface ScrollContainerProps {
  /** False where what is inside scrolls by itself. */
  scrollRequired?: boolean;
  children?: ReactNode;
  ref?: Ref<NativeScrollView | View>;
}

/** The body of a page under its header, down to the site's footer. */
export function ScrollContainer({ scrollRequired = true, children, ref }: ScrollContainerProps) {
  const isPhoneApp = useIsPhoneApp();
  const { height } = useWindowDimensions();
  const headerHeight = extractNumberFromPixels(useHeaderHeight());
  if (!isPhoneApp)
    return (
      <Box height={`${height - headerHeight}px`} ref={ref as Ref<View>} style={scrolling}>
        {children}
        <BrandFooter />
      </Box>
    );
  if (!scrollRequired)
    return (
      <Box flex={1} ref={ref as Ref<View>}>
        {children}
      </Box>
    );
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }} flex={1} ref={ref as Ref<NativeScrollView>}>
      <Box flex={1}>{children}</Box>
    </ScrollView>
  );
}

const scrolling = { overflowY: "auto" } as object;
