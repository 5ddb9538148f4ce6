import type { ReactNode, Ref } from "react";
import type { ScrollView as NativeScrollView, View } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { ScrollBelowHeader } from "vornix/widgets/headers/web/scroll-below-header";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandFooter } from "./brand-footer";

interface ScrollContainerProps {
  /** Whether the content scrolls in the app. */
  scrollRequired?: boolean;
  children?: ReactNode;
  ref?: Ref<NativeScrollView | View>;
}

/** On the site, the footer follows the content. */
export function ScrollContainer({ scrollRequired = true, children, ref }: ScrollContainerProps) {
  const isPhoneApp = useIsPhoneApp();
  if (!isPhoneApp)
    return (
      <ScrollBelowHeader ref={ref as Ref<View>}>
        {children}
        <BrandFooter />
      </ScrollBelowHeader>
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
