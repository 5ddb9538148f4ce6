import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { ScreenSwiper } from "vornix/widgets/scrollers/screen-swiper";
import { IconButton } from "vornix/widgets/small/icon-button";

const slides = [
  {
    image: "winelocker-onboarding-1",
    heading: ["MANAGE YOUR", "WINE LOCKER"],
    message: "View your collection and request to add wine to your locker, all from this device.",
  },
  {
    image: "winelocker-onboarding-2",
    heading: ["THE GIFT OF", "WINE"],
    message:
      "Share your good taste with others. Send a lucky recipient a bottle from your collection",
  },
  {
    image: "winelocker-onboarding-3",
    heading: ["YOUR EXCLUSIVE", "COMMUNITY"],
    message: "Comment on wines and share your thoughts with other wine locker members",
  },
];

/** Introduces the wine locker. */
export function WineLockerOnboarding() {
  const { platformUtil, wineLocker } = useStore();
  const { once, goBack } = useSubmitLock();
  async function start() {
    await wineLocker?.setWineLockerFirstVisit(false);
    platformUtil.navigateToRoute("WineLockerLanding");
  }
  return (
    <Box flex={1}>
      <ScreenSwiper
        activeDotColor="wineOnboardingActiveDotColor"
        backgroundColor="wineOnboardingScreenBGColor"
        buttonBackgroundColor="wineOnboardingButtonBackgroundColor"
        buttonFunction={() => once(start)}
        buttonProps={{ mb: "24px", mx: 4, radiusValue: 0 }}
        buttonText="GET STARTED"
        buttonTextColor="wineOnboardingButtonTextColor"
        coversTop
        displayScreenSwiperImages={() =>
          slides.map((slide) => <Slide key={slide.image} {...slide} />)
        }
        inactiveDotColor="wineOnboardingInactiveDotColor"
        showButton
        swiperContentMarginBottom="24px"
      />
      <WineLockerHeader onPress={() => once(goBack)} />
    </Box>
  );
}

/** The header, which lies over the picture. */
const WineLockerHeader = ({ onPress }: { onPress: () => void }) => (
  <Box left={0} position="absolute" pt={`${useInsets().top}px`} right={0} top={0}>
    <Center height="50px">
      <Text color="wineListHeaderTextColor" role="heading" variant="headerTitle">
        WINE LOCKER
      </Text>
      <IconButton
        _pressed={{ bg: "themeSectionSeparator" }}
        iconColor="wineListHeaderTextColor"
        iconName="left-arrow-white"
        iconSize={24}
        label="back"
        left="12px"
        onPress={onPress}
        position="absolute"
        top="3px"
      />
    </Center>
  </Box>
);

const Slide = ({ image, heading: [first, second], message }: (typeof slides)[number]) => (
  <Box flex={1}>
    <BrandImage alt="" fileName={image} height="100%" resizeMode="cover" width="100%" />
    <VStack alignItems="center" left={0} position="absolute" px={4} right={0} top="48%">
      <Text color="secondary200Mobile" fontSize={28} textAlign="center" variant="title">
        {first}
      </Text>
      <Text color="secondary200Mobile" fontSize={36} textAlign="center" variant="title">
        {second}
      </Text>
      <Text
        color="secondary200Mobile"
        fontSize={16}
        fontWeight={300}
        lineHeight={24}
        mt={4}
        textAlign="center"
      >
        {message}
      </Text>
    </VStack>
  </Box>
);
