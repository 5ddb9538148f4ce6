import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useKeyboardHeight } from "../hooks/use-keyboard";
import { scaling } from "../layout/scaling";
import { removePaddingIfKeyboardOpen } from "../layout/screen-edges";
import { Skeleton } from "../small/skeleton";
import { Line } from "./line";

const card = { alignSelf: "stretch", bg: "role.card", p: 4, rounded: "lg", space: 3 } as const;

const PartySize = () => (
  <VStack {...card}>
    <Line width="50%" />
    <HStack justifyContent="space-between">
      {[1, 2, 3, 4, 5, 6].map((guests) => (
        <Skeleton key={guests} boxSize={9} rounded="md" />
      ))}
    </HStack>
    <Line />
    <Line width="70%" />
  </VStack>
);

const Restaurant = () => (
  <VStack {...card} overflow="hidden" p={0} pb={4}>
    <Skeleton height={32} />
    {["address", "hours"].map((row) => (
      <VStack key={row} px={4} space={2}>
        <Line width="60%" />
        <Line width="40%" />
      </VStack>
    ))}
  </VStack>
);

const Guest = () => (
  <HStack {...card} alignItems="center">
    <Skeleton boxSize={12} rounded="full" />
    <VStack flex={1} space={2}>
      <Line width="70%" />
      <Line width="50%" />
      <Line width="60%" />
    </VStack>
    <Line width={10} />
  </HStack>
);

/** The buttons of the screen to come; they don't react yet. */
function Footer() {
  const { bottom } = useInsets();
  const space = removePaddingIfKeyboardOpen(bottom, useKeyboardHeight(), scaling.vs(10));
  return (
    <HStack bg="role.card" pb={`${space}px`} pointerEvents="none" pt={1} px={4} space={3}>
      <Pressable
        borderColor="amenitiesActionButtonsColor"
        borderWidth={1}
        flex={1}
        justifyContent="center"
        my="7px"
        radiusValue={8}
        variant="borderRadiusValue"
      >
        <Text variant="restaurantDetails_ActionButtons_CTAButtonLabelText">
          {t("text.joinwaitlist.cta.cancel", "CANCEL")}
        </Text>
      </Pressable>
      <Pressable flex={1} variant="joinWaitlist_CTA_JW_Button">
        <Text variant="joinWaitlist_CTA_JW_Button_Text">
          {t("text.joinwaitlist.cta.joinwaitlist", "JOIN WAITLIST")}
        </Text>
      </Pressable>
    </HStack>
  );
}

/** Stands in for the form to join a waitlist while its screen loads. */
export const JoinWaitlistSkeleton = () => (
  <VStack flex={1}>
    <ScrollView bg="joinWaitlistBackgroundColor" flex={1}>
      <VStack alignItems="center" p={4} space={4}>
        <Line width="50%" />
        <Skeleton height={24} rounded="lg" width="60%" />
        <Line width="40%" />
        <Line width="50%" />
        <Line width="30%" />
        <PartySize />
        <Restaurant />
        <Guest />
      </VStack>
    </ScrollView>
    <Footer />
  </VStack>
);
