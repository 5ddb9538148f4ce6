/*
 * Tells the guest their place in the line and that a text message will follow, next to a picture.
 * The sentence about the place comes from placeMessage, which the check-in note uses too.
 */
import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { placeMessage } from "../place-message";
import { useVisit } from "../use-visit";

/** The banner with the guest's place in the line. */
export const WaitlistBanner = observer(function WaitlistBanner() {
  // The hook is called inside the markup, but on each render and under no condition, which keeps
  // the order of hooks stable. The empty alt text marks the picture as decoration for screen
  // readers.
  return (
    <HStack alignItems="center" bg="waitlistBannerBg" px={4} py={3} space={4}>
      <BrandImage alt="" fileName="phone-in-hand" height="80px" resizeMode="contain" width="66px" />
      <VStack flex={1} space={1}>
        <Text
          color="white"
          fontSize={20}
          fontWeight={500}
          lineHeight={24}
          role="heading"
          variant="waitlistBannerHeaderText"
        >
          {placeMessage(useVisit())}
        </Text>
        <Text pl={0} variant="waitlistBannerText">
          {t(
            "label.waitlist.banner_message",
            "We will send you a text message when your table is ready.",
          )}
        </Text>
      </VStack>
    </HStack>
  );
});
