import type { ComponentProps } from "react";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface MenuBannerProps {
  text?: string;
  /** The button's label. An empty one hides the button. */
  title?: string;
  /** The button's callback or link. */
  button: Partial<ComponentProps<typeof Button>>;
}

/** A banner above the menu. The default texts ask for a restaurant. */
export const MenuBanner = ({
  text = "Pricing And Availability May Vary. Search For Local Menu.",
  title = "SELECT LOCATION",
  button,
}: MenuBannerProps) => (
  <HStack alignItems="center" bg="defaultMenuBannerBg" minHeight="52px" px={4} py={2} space={3}>
    <BrandBackdrop fileName="fwj-location-bg" resizeMode="repeat" />
    <Text color="defaultMenuTextColor" flex={1} fontSize={12}>
      {text}
    </Text>
    {title ? (
      <TrackComp dataLinkInfo="default menu banner | search location">
        <Button
          height="36px"
          hitSlop={4}
          variant="defaultBannerBtn"
          _text={{ color: "white", fontSize: 11, textTransform: "uppercase" }}
          {...button}
        >
          {title}
        </Button>
      </TrackComp>
    ) : null}
  </HStack>
);
