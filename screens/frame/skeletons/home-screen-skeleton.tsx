import { observer } from "mobx-react-lite";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { homeButton, homeCaption } from "vornix/features/home/actions/home-button";
import { HeaderFrame, headerCaption } from "vornix/features/home/hero/header-frame";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { brandTabs } from "../brand-tabs";
import { TabBarFrame } from "../tabs/tab-bar-frame";
import { TabCell } from "../tabs/tab-cell";

const HeaderIcon = ({ iconName, caption }: { iconName: IconName; caption: string }) => (
  <Center width="60px">
    <Center height="44px">
      <BrandIcon height={28} iconName={iconName} width={28} />
    </Center>
    <Text {...headerCaption}>{caption}</Text>
  </Center>
);

/** The room for the home screen's buttons. */
const placeOfButtons = "156px";

const HeroImage = () => (
  <BrandImage alt="" fileName="hero-image" height="100%" resizeMode="cover" width="100%" />
);

/** The home screen's background, shown until that screen has loaded. */
export const HomeBackground = () => (
  <Box bg="homeScreenBackgroundColor" flex={1} pb={placeOfButtons}>
    <HeroImage />
  </Box>
);

/** A dimmed preview of the home screen. */
const HomeSkeleton = () => (
  <Box bg="homeScreenBackgroundColor" flex={1}>
    <Box flex={1} opacity={0.7} pointerEvents="none">
      <Box flex={1}>
        <HeroImage />
        <Box
          bg={{
            linearGradient: {
              colors: ["linearGradientTransparent", "HomeScreenlinearGradientBackgroundColor"],
              start: [0, 0],
              end: [0, 1],
            },
          }}
          bottom={0}
          height="40px"
          left={0}
          position="absolute"
          right={0}
        />
        <HeaderFrame
          left={<HeaderIcon caption="Login" iconName="user-avatar" />}
          right={<HeaderIcon caption="Cart" iconName="cart-white" />}
        />
      </Box>
      <Center height={placeOfButtons} justifyContent="flex-start" pt={4}>
        <Box
          {...homeButton}
          alignItems="center"
          bg="orderOnlineHomeButton"
          justifyContent="center"
          variant="borderRadiusValue"
        >
          <Text {...homeCaption} color="homeScreenOrderNowButtonTextColor">
            {t("label.restdetails.actionbuttons.orderfromhere", "ORDER TO GO").toUpperCase()}
          </Text>
        </Box>
      </Center>
    </Box>
  </Box>
);

/** The home skeleton with the tab bar, shown while the app starts. */
export const HomeScreenSkeleton = observer(function HomeScreenSkeleton() {
  const store = useStore();
  const { containReservations } = brandTabs(store);
  const thirdTab = containReservations ? "ReservationsWithTopTabs" : "Location";
  return (
    <Box bg="homeScreenBackgroundColor" flex={1} pointerEvents="none">
      <HomeSkeleton />
      <Box opacity={0.7}>
        <TabBarFrame>
          {["Home", "MenuStack", thirdTab, "More"].map((route) => (
            <TabCell key={route} route={route} />
          ))}
        </TabBarFrame>
      </Box>
    </Box>
  );
});
