import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { extractNumberFromPixels } from "vornix/foundation/conversions";
import { Box } from "vornix/ui/elements/box";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";

/** A box as high as the window below the site's header. */
export const BelowHeader = observer(function BelowHeader({ children }: { children: ReactNode }) {
  const { height } = useWindowDimensions();
  const header = extractNumberFromPixels(useHeaderHeight());
  return (
    <Box alignSelf="center" height={`${height - header}px`} maxW="800px" width="100%">
      {children}
    </Box>
  );
});
