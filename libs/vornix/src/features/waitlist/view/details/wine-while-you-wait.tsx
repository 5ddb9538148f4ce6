import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";

/** The promotion for guests with a long wait. */
export const WineWhileYouWait = ({ webAheadPromoMessage }: { webAheadPromoMessage?: string }) => (
  <HStack alignItems="center" bg="waitlistWineWhileYouWaitBg" px={4} py={2} space={3}>
    <BrandImage alt="" fileName="wine-while-you-wait" height="48px" width="48px" />
    <Text color="role.body" maxWidth="100%" variant="joinWaitlist_WineWhileYouWait_Msg">
      {webAheadPromoMessage}
    </Text>
  </HStack>
);
