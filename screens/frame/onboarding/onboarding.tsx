import { observer } from "mobx-react-lite";
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { ScreenSwiper } from "vornix/widgets/scrollers/screen-swiper";
import { slides } from "./slides";

interface OnboardingProps {
  /** Continues to the app. Called with false: the install is no longer fresh. */
  buttonFunction: (isFresh: false) => void;
}

const start = "GET STARTED";
/** Each message gets room for at least this many lines, to keep the titles at the same height. */
const maxLines = 3;

/** The slides that introduce the app to a new guest. */
export const Onboarding = observer(function Onboarding({ buttonFunction }: OnboardingProps) {
  const { styleCode = "", platformUtil } = useStore();
  const system = platformUtil.getDeviceOS() === "android" ? "android" : "ios";
  // Small phones have little room for text below the picture.
  const isSmall = useWindowDimensions().height < 640;
  const lineHeight = isSmall ? 17 : 20;
  const pages = slides[styleCode.toUpperCase()] ?? [];
  return (
    <ScreenSwiper
      activeDotColor="onboardingActiveDotColor"
      backgroundColor="onboardingScreenBGColor"
      buttonBackgroundColor="onboardingButtonBackgroundColor"
      buttonFunction={() => buttonFunction(false)}
      buttonText={start}
      buttonTextColor="onboardingButtonTextColor"
      displayScreenSwiperImages={() =>
        pages.map(({ heading, message }, index) => (
          <Box flex={1} key={heading}>
            <BrandImage
              alt=""
              fileName={`mobile-onboarding-screen-${system}-0${index + 1}`}
              height="100%"
              resizeMode="contain"
              width="100%"
            />
            <Box variant="onboardingScreenTextContainer">
              <Text
                accessibilityRole="header"
                fontSize={isSmall ? 20 : 24}
                mb={isSmall ? 1 : 3}
                textAlign="center"
                variant="OnboardingScreenTitleTextColor"
              >
                {heading}
              </Text>
              <Box minHeight={`${maxLines * lineHeight}px`}>
                {message.split("/n").map((line) => (
                  <Text
                    fontSize={isSmall ? 14 : 16}
                    fontWeight={300}
                    key={line}
                    lineHeight={`${lineHeight}px`}
                    textAlign="center"
                  >
                    {line}
                  </Text>
                ))}
              </Box>
            </Box>
          </Box>
        ))
      }
      inactiveDotColor="onboardingInactiveDotColor"
      showBrandLogo
      showButton
    />
  );
});
