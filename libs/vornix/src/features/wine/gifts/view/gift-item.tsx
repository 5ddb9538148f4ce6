import type { WineGift } from "vornix/api/types/wine-locker-types";
import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { RowArrow } from "../../parts/row-arrow";
import { shortDate } from "../../parts/short-date";

/**
 * "NOTIFICATION" for a gift that the guest has received, "THANK_YOU" for one that they have sent.
 */
export type GiftVariant = "NOTIFICATION" | "THANK_YOU";

const fullName = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(" ");

export const giverOf = (gift: WineGift) => fullName(gift.gifterFirstName, gift.gifterLastName);
export const recipientOf = (gift: WineGift) =>
  fullName(gift.recipientFirstName, gift.recipientLastName);

/** A gift in a list, with the other person's name. */
export function GiftItem({ gift, variant }: { gift: WineGift; variant: GiftVariant }) {
  const { platformUtil } = useStore();
  const isReceived = variant === "NOTIFICATION";
  const date = (
    <Text color="themeGrey" fontSize={13}>
      {shortDate(gift.createDate)}
    </Text>
  );
  return (
    <Pressable
      accessibilityRole="button"
      borderBottomWidth={1}
      borderColor="wineGiftThankYouGiftDividerColor"
      mx={4}
      onPress={() => platformUtil.navigateToRoute("WineGiftDetails", { variant, gift })}
    >
      <HStack alignItems="center" py={3} space={3}>
        <VStack flex={1} space={1}>
          <Text color="role.heading" fontSize={16} fontWeight={700}>
            {isReceived ? giverOf(gift) : recipientOf(gift)}
          </Text>
          {isReceived ? (
            date
          ) : (
            <HStack space={1}>
              <Text color="themeGrey" fontSize={13} fontWeight={500}>
                Status:
              </Text>
              <Text color="wineGiftThankYouStatusTextColor" fontSize={13}>
                {gift.status}
              </Text>
            </HStack>
          )}
        </VStack>
        {!isReceived && date}
        <RowArrow />
      </HStack>
    </Pressable>
  );
}
