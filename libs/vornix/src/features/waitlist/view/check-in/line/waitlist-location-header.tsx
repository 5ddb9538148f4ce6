/*
 * Shows the restaurant's name over a repeated background texture, as a link to a map, with a Share
 * button on the right where sharing is possible. The name and the share action come from the
 * caller, while the address is read from the visit's model. mapPageProps turns the name and
 * address into the props that make the name pressable.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandBgImage } from "vornix/widgets/brand/brand-bg-image";
import { useCanShare } from "vornix/widgets/hooks/use-can-share";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { mapPageProps } from "../../directions";
import { useVisit } from "../use-visit";

interface WaitlistLocationHeaderProps {
  /**
   * May be empty, as FullVisibility passes an empty string while the restaurant's details are
   * missing.
   */
  locationName: string;
  /** Called by the Share button. */
  btnLink: () => void;
}

/** The restaurant's name, which links to a map, and the Share button. */
export const WaitlistLocationHeader = observer(function WaitlistLocationHeader({
  locationName,
  btnLink,
}: WaitlistLocationHeaderProps) {
  const { platformUtil } = useStore();
  // The empty object is needed because destructuring undefined would throw. If the details or the
  // contact part are missing, address is undefined and is passed to mapPageProps like that.
  const { address } = useVisit().waitListVisibilityModel.restaurantDetails?.contactDetail ?? {};
  // Where sharing isn't possible, the button is left out together with its tracking wrapper.
  const canShare = useCanShare();
  // The texture fills the box without taking up space in the layout, and comes first so that the
  // row is drawn over it. The name may shrink and is cut to one line, so a long one doesn't push
  // the Share button off the row. Both pressable areas are at least 48px high.
  return (
    <Box overflow="hidden">
      <BrandBgImage
        fileName="waitlist-location-header-bg-texture"
        resizeMode="repeat"
        style={StyleSheet.absoluteFill}
      />
      <HStack alignItems="center" justifyContent="space-between" px={4} space={3}>
        <Pressable
          _pressed={{ opacity: 0.6 }}
          alignItems="center"
          direction="row"
          flexShrink={1}
          minHeight="48px"
          space={2}
          {...mapPageProps(platformUtil, locationName, address)}
        >
          <BrandIcon height={20} iconName="waitlist-location-icon" width={16} />
          <Text flexShrink={1} noOfLines={1} variant="waitlistLocationName">
            {locationName}
          </Text>
        </Pressable>
        {canShare ? (
          <TrackComp dataLinkInfo="Share Info | Full Waitlist">
            <Pressable
              _pressed={{ opacity: 0.6 }}
              justifyContent="center"
              minHeight="48px"
              onPress={btnLink}
              pl={3}
              role="button"
            >
              <Text variant="waitlistLocationShare">
                {t("button.waitlist.banner_right_button", "Share")}
              </Text>
            </Pressable>
          </TrackComp>
        ) : null}
      </HStack>
    </Box>
  );
});
