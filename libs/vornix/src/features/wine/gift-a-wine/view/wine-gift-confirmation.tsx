import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BottomBar } from "../../parts/bottom-bar";
import { Card, CardLine, CardTitle } from "../../parts/card";
import { WineButton } from "../../parts/wine-button";
import { useWineLocker } from "../../use-wine";
import { bottlesIn } from "./gift-rows";
import { GiftedWine } from "./gifted-wine";

/**
 * Confirms the gift that was just sent. Closing the screen clears the gift, so that it can't be
 * sent twice.
 */
export const WineGiftConfirmation = observer(function WineGiftConfirmation() {
  const { platformUtil, user } = useStore();
  const { wineLockerModel: model } = useWineLocker();
  useEffect(() => () => model.resetGiftAWine(), [model]);
  const [gift] = useState(() => ({
    location: model.wineLockerDetails?.venueNameForUI,
    email: model.gifteeEmail,
    message: model.giftMessage,
    name: [model.recipientFirstName, model.recipientLastName].filter(Boolean).join(" "),
    wines: Object.values(model.selectedWinesForGift),
  }));
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <ScrollView contentContainerStyle={{ gap: 12, padding: 16, paddingTop: 72 }} flex={1}>
        <VStack alignItems="center" bg="background.100" pb={5} pt="72px" px={4} space={3}>
          <Box position="absolute" top="-56px">
            <BrandImage alt="" boxSize="120px" fileName="wine-gift-confirmation" />
          </Box>
          <Text color="role.heading" fontSize={22} role="heading" variant="title">
            Wine Gift Confirmation
          </Text>
          <Text color="role.body" fontSize={15} lineHeight={22} textAlign="center">
            {`${user.userProfile?.firstName}, we are happy to tell you that your email informing your recipient of your generous gift of wine has been sent.`}
          </Text>
        </VStack>
        <Card>
          <CardTitle text="Locker Location" />
          <CardLine text={gift.location} />
          <CardTitle text="Gifted to" />
          <CardLine text={gift.name} />
          {gift.email ? <CardLine text={gift.email} /> : null}
          {gift.message ? (
            <>
              <Divider bg="lockerDivider" />
              <CardTitle text="Gift Message" />
              <CardLine text={gift.message} />
            </>
          ) : null}
        </Card>
        <Card>
          <HStack justifyContent="space-between">
            <CardTitle text="Wine details" />
            <CardLine text={`${bottlesIn(gift.wines)} Bottles`} />
          </HStack>
          <Box>
            {gift.wines.map((wine, index) => (
              <GiftedWine
                hasDivider={index > 0}
                key={wine.lockerWineID}
                size={wine.bottleSize ? `${wine.bottleSize} ml` : undefined}
                wine={wine}
              />
            ))}
          </Box>
        </Card>
      </ScrollView>
      <BottomBar>
        <WineButton
          flex={1}
          isOutlined
          onPress={() => platformUtil.navigateToRoute("WineLockerLanding")}
          title="BACK TO MY WINE LOCKER"
        />
      </BottomBar>
    </Box>
  );
});
