import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { getGiftCardDataObjForUI } from "vornix/widgets/layout/gift-card-data";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

export type ShownGiftCard = ReturnType<typeof getGiftCardDataObjForUI>;

interface GiftCardLargeProps {
  cardDetails: ShownGiftCard;
  isRefreshing?: boolean;
  onPress?: () => void;
}

export function GiftCardLarge({ cardDetails, isRefreshing, onPress }: GiftCardLargeProps) {
  const { availBalance, cardNo } = cardDetails;
  const balance = Number(availBalance) || 0;
  return (
    <Pressable disabled={!onPress} onPress={onPress}>
      <Box
        height="212px"
        justifyContent="space-between"
        opacity={balance > 0 ? 1 : 0.55}
        p={5}
        radiusValue={16}
        variant="giftCardContainer_Box"
      >
        <Box>
          <BrandIcon
            alt=""
            fill="mobilePaymentsCardTextColor"
            height={36}
            iconName="mobile-giftcard-brand-logo"
            width={110}
          />
        </Box>
        <Text noOfLines={1} variant="myAccount_paymentOptions_gcl_number">
          {`xxxx xxxx xxxx ${cardNo.slice(-4)}`}
        </Text>
        <HStack alignItems="flex-end" justifyContent="space-between">
          <VStack>
            <Text variant="myAccount_paymentOptions_gcl_AvailableBal_label">
              {"Available Balance"}
            </Text>
            <Text variant="myAccount_paymentOptions_gcl_bal">{`$${balance.toFixed(2)}`}</Text>
          </VStack>
          <Text variant="myAccount_paymentOptions_gcl_label">{"GIFT CARD"}</Text>
        </HStack>
      </Box>
      {isRefreshing && (
        <Center bottom={0} left={0} position="absolute" right={0} top={0}>
          <Spinner color="white" size="lg" />
        </Center>
      )}
    </Pressable>
  );
}
