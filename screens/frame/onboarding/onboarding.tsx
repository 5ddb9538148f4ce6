import { ScreenSwiper } from "vornix/widgets/scrollers/screen-swiper";

export interface OnboardingProps {
  /** Leads into the app; it is called with false, for the install is no longer fresh. */
  buttonFunction: (isFresh: false) => void;
}

const start = "GET STARTED";

/** The slides that introduce the app to a new guest. */
export const Onboarding = ({ buttonFunction }: OnboardingProps) => (
  <ScreenSwiper
    activeDotColor="onboardingActiveDotColor"
    backgroundColor="onboardingScreenBGColor"
    buttonBackgroundColor="onboardingButtonBackgroundColor"
    buttonFunction={() => buttonFunction(false)}
    buttonText={start}
    buttonTextColor="onboardingButtonTextColor"
    displayScreenSwiperImages={() => null}
    inactiveDotColor="onboardingInactiveDotColor"
    showBrandLogo
    showButton
  />
);
