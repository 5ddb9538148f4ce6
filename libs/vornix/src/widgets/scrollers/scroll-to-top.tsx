import type { RefObject } from "react";
import { type ScrollView, useWindowDimensions } from "react-native";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "../small/brand-icon";
import { TrackComp } from "../tracking/track-comp";

interface ScrollToTopProps {
  /** Replaces the default scrolling. */
  scrollToTopFunction?: () => void;
  /** The scroll view. By default, the web page itself scrolls. */
  containerRef?: RefObject<Pick<ScrollView, "scrollTo"> | null>;
  /** Makes the button's row as wide as the window. */
  isFromLocationSearch?: boolean;
}

/** The width of the site's menu in wide windows. */
const widest = (window: number) => (window >= 2160 ? 1896 : window >= 1920 ? 1580 : 1266);

const label = "Back to Top";

export function ScrollToTop(props: ScrollToTopProps) {
  const { scrollToTopFunction, containerRef, isFromLocationSearch = false } = props;
  const { width } = useWindowDimensions();
  const window = `${width}px`;
  const pageWidths = { base: window, md: "622px", lg: "945px", xl: `${widest(width)}px` };
  // React Native reads `animated` and `y`, browsers read `behavior` and `top`.
  const top = { animated: true, behavior: "smooth", top: 0, y: 0 } as const;
  const scrollToTop = () => (containerRef ? containerRef.current : globalThis)?.scrollTo(top);
  return (
    <HStack
      alignSelf="center"
      justifyContent="flex-end"
      width={isFromLocationSearch ? window : pageWidths}
    >
      <TrackComp className="trackContent" dataLinkInfo="scroll to top">
        <Button
          direction="row"
          gap={1}
          onPress={() => (scrollToTopFunction ?? scrollToTop)()}
          px={4}
          py={3}
          variant="unstyled"
        >
          <Text color="scrollToTopColor" fontSize={{ base: "sm", md: "md" }} fontWeight="normal">
            {label}
          </Text>
          <BrandIcon fill="scrollToTopColor" height={12} iconName="upward-arrow" width={12} />
        </Button>
      </TrackComp>
    </HStack>
  );
}
