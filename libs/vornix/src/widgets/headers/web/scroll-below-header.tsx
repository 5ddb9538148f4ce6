import { observer } from "mobx-react-lite";
import type { ReactNode, Ref } from "react";
import { useWindowDimensions, type View } from "react-native";
import { extractNumberFromPixels } from "vornix/foundation/conversions";
import { Box } from "vornix/ui/elements/box";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";

interface ScrollBelowHeaderProps {
  children?: ReactNode;
  ref?: Ref<View>;
}

/** A scroll area that fills the window below the site's header. */
export const ScrollBelowHeader = observer((props: ScrollBelowHeaderProps) => {
  const { height } = useWindowDimensions();
  const header = extractNumberFromPixels(useHeaderHeight());
  return <Box {...props} height={`${height - header}px`} style={scrolling} />;
});

const scrolling = { overflowY: "auto" } as object;
