import { Center } from "vornix/ui/elements/center";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { HomeScreenSkeleton } from "../frame/skeletons/home-screen-skeleton";
import { BusyIndicator } from "./busy-indicator";
import { ScreenStatusBar } from "./screen-status-bar";

/**
 * Shown while the app loads: the home screen's skeleton or, with `showSplash`, the brand's logo.
 */
export const AppLoading = ({ showSplash }: { showSplash: boolean }) => (
  <>
    <ScreenStatusBar screen="AppLoading" />
    {showSplash ? <AppLoadingComponent /> : <HomeScreenSkeleton />}
    <BusyIndicator />
  </>
);

const AppLoadingComponent = () => (
  <Center bg="secondary200Mobile" flex={1}>
    <Center bg="mobileAppAuthBg" height="160px" rounded="full" width="160px">
      <BrandIcon height={80} iconName="logo" width={80} />
    </Center>
  </Center>
);
