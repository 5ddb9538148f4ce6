import { observer } from "mobx-react-lite";
import { Status, type WineGift } from "vornix/api/types/wine-locker-types";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { refreshLocker } from "../../locker/refresh-locker";
import { BackToLocker } from "../../parts/back-to-locker";
import { BottlePicture } from "../../parts/bottle-picture";
import { BottomBar } from "../../parts/bottom-bar";
import { Card, CardLine, CardTitle } from "../../parts/card";
import { shortDate } from "../../parts/short-date";
import { WineButton } from "../../parts/wine-button";
import { useWineLocker } from "../../use-wine";
import { type GiftVariant, giverOf, recipientOf } from "./gift-item";

interface WineGiftDetailsProps {
  gift: WineGift;
  variant: GiftVariant;
}

const unanswered: string[] = [Status.Originated, Status.None];
const accepted: string[] = [Status.Accepted, Status.RedeemedPartial, Status.RedeemedFull];

/** A gift's page: the sender or the recipient, the message and the wines. */
export const WineGiftDetails = observer(function WineGiftDetails(props: WineGiftDetailsProps) {
  const { variant } = props;
  const isReceived = variant === "NOTIFICATION";
  const { lockerReceivedGifts } = useWineLocker().wineLockerModel;
  // The list has the gift's new status once the guest has accepted it on this page.
  const gift =
    lockerReceivedGifts?.find(({ giftID }) => giftID === props.gift.giftID) ?? props.gift;
  const canAccept = isReceived && unanswered.includes(gift.status ?? Status.None);
  const [heading, subHeading] = headingOf(gift, isReceived);
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <ScrollView contentContainerStyle={{ gap: 12, padding: 16, paddingTop: 32 }} flex={1}>
        <GiftDetailsHeadingSection heading={heading} subHeading={subHeading} />
        <GiftSummary gift={gift} isReceived={isReceived} />
        <WineDetailsSection giftWines={gift.giftWines} />
      </ScrollView>
      {canAccept ? <AcceptFooter gift={gift} /> : <BackToLocker />}
    </Box>
  );
});

function headingOf(gift: WineGift, isReceived: boolean) {
  const [sender, receiver] = [giverOf(gift), recipientOf(gift)];
  if (isReceived) {
    return ["A Gift For You", `Hi ${receiver}, you have received a wine gift from ${sender}.`];
  }
  return accepted.includes(gift.status ?? "")
    ? ["Wine gift accepted", `Hi ${sender}, ${receiver} has accepted your gift.`]
    : ["Your Wine Gift", `Hi ${sender}, you have sent a wine gift to ${receiver}.`];
}

const GiftDetailsHeadingSection = (props: { heading: string; subHeading: string }) => (
  <VStack alignItems="center" bg="background.100" pb={5} pt={8} px={4} space={2}>
    <Center
      bg="background.100"
      boxSize="40px"
      position="absolute"
      rounded="full"
      shadow={2}
      top="-20px"
    >
      <BrandIcon alt="" height={22} iconName="wine-gift-details-heading" width={22} />
    </Center>
    <Text color="role.heading" fontSize={20} fontWeight={700} role="heading" variant="title">
      {props.heading}
    </Text>
    <Text color="themeGrey" fontSize={15} lineHeight={22} textAlign="center">
      {props.subHeading}
    </Text>
  </VStack>
);

function GiftSummary({ gift, isReceived }: { gift: WineGift; isReceived: boolean }) {
  const { giftMessage, bottleCount = 0 } = gift;
  const divider = <Divider bg="lockerDivider" />;
  return (
    <Card>
      <CardTitle text={isReceived ? "From" : "To"} />
      <HStack justifyContent="space-between" space={3}>
        <CardLine text={isReceived ? giverOf(gift) : recipientOf(gift)} />
        <CardLine text={shortDate(gift.createDate)} />
      </HStack>
      {divider}
      {giftMessage ? (
        <>
          <CardTitle text="Gift Message" />
          <CardLine text={giftMessage} />
          {divider}
        </>
      ) : null}
      <CardTitle text={isReceived ? "You have Received" : "You have Gifted"} />
      <CardLine text={`${bottleCount} Wine ${bottleCount > 1 ? "Bottles" : "Bottle"}`} />
    </Card>
  );
}

const WineDetailsSection = observer(({ giftWines }: Pick<WineGift, "giftWines">) => {
  const wines = useWineLocker().generateWinesArrayInWineGift(giftWines);
  return (
    <Card>
      <CardTitle text="Wine details" />
      {wines.map((wine, index) => (
        <HStack
          alignItems="center"
          borderColor="lockerDivider"
          borderTopWidth={index ? 1 : 0}
          key={String(wine.genomeWineID)}
          pt={index ? 3 : 0}
          space={3}
        >
          {wine.imageUrl ? <BottlePicture height={51} imageUrl={wine.imageUrl} /> : null}
          <VStack flex={1} space={1}>
            <Text color="role.heading" fontSize={14} fontWeight={700}>
              {[[wine.name, wine.region].filter(Boolean).join(", "), wine.vintage]
                .filter(Boolean)
                .join(" ")}
            </Text>
            <Text color="themeGrey" fontSize={13}>
              {wine.varietal}
            </Text>
          </VStack>
          <VStack alignItems="flex-end" space={1}>
            <Text color="themeGrey" fontSize={13}>
              {wine.quantity}
            </Text>
            {wine.bottleSize ? (
              <Text color="themeGrey" fontSize={13}>
                {`${wine.bottleSize} ml`}
              </Text>
            ) : null}
          </VStack>
        </HStack>
      ))}
    </Card>
  );
});

function AcceptFooter({ gift }: { gift: WineGift }) {
  const { platformUtil } = useStore();
  const store = useWineLocker();
  const { isBusy, once, goBack } = useSubmitLock();
  async function accept() {
    await store.acceptGift(String(gift.giftID));
    refreshLocker(store);
    platformUtil.navigateToRoute("WineGiftAccepted", {
      sender: giverOf(gift),
      receiver: recipientOf(gift),
    });
  }
  return (
    <BottomBar>
      <VStack flex={1} space={1}>
        <WineButton isBusy={isBusy} onPress={() => once(accept)} title="ACCEPT GIFT" />
        <Pressable accessibilityRole="button" onPress={() => once(goBack)} py={3}>
          <Text color="primary.100" fontSize={14} textAlign="center" underline>
            If you would rather not accept this gift, we will let the sender know
          </Text>
        </Pressable>
      </VStack>
    </BottomBar>
  );
}
