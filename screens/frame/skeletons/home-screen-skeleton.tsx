import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { brandTabs } from "../brand-tabs";
import { TabBarFrame } from "../tabs/tab-bar-frame";
import { TabCell } from "../tabs/tab-cell";

const getHeaderDimensions = (conceptCode?: string) =>
  conceptCode === "NQ" ? { width: 116, height: 70 } : { width: 140, height: 40 };

const HeaderIcon = ({ iconName, caption }: { iconName: string; caption: string }) => (
  <Center width="60px">
    <BrandIcon height={35} iconName={iconName} width={35} />
    <Text color="homeScreenHeaderIconColors" fontSize={10} lineHeight={3}>
      {caption}
    </Text>
  </Center>
);

/** A dimmed picture of the home screen, which the guest sees while the app starts. */
export const HomeScreenSkeleton = observer(function HomeScreenSkeleton() {
  const store = useStore();
  const { containReservations } = brandTabs(store);
  const thirdTab = containReservations ? "ReservationsWithTopTabs" : "Location";
  return (
    <Box bg="homeScreenBackgroundColor" flex={1} opacity={0.7} pointerEvents="none">
      <Box flex={3}>
        <BrandImage alt="" fileName="hero-image" height="100%" resizeMode="cover" width="100%" />
        <Box
          bg={{
            linearGradient: {
              colors: ["linearGradientTransparent", "HomeScreenlinearGradientBackgroundColor"],
              start: [0, 0],
              end: [0, 1],
            },
          }}
          bottom={0}
          height="25%"
          left={0}
          position="absolute"
          right={0}
        />
        <Header conceptCode={store.common.appAttributes?.concept?.conceptCode} />
      </Box>
      <Center flex={1}>
        <Box
          alignItems="center"
          bg="orderOnlineHomeButton"
          py={4}
          radiusValue={8}
          variant="borderRadiusValue"
          width="90%"
        >
          <Text color="homeScreenOrderNowButtonTextColor" fontSize={18}>
            {t("label.restdetails.actionbuttons.orderfromhere", "ORDER TO GO").toUpperCase()}
          </Text>
        </Box>
      </Center>
      <TabBarFrame>
        {["Home", "MenuStack", thirdTab, "More"].map((route) => (
          <TabCell key={route} route={route} />
        ))}
      </TabBarFrame>
    </Box>
  );
});

const Header = ({ conceptCode }: { conceptCode?: string }) => (
  <HStack
    alignItems="center"
    bg={{
      linearGradient: {
        colors: ["linearGradientHeaderDark", "linearGradientHeaderLight"],
        start: [0, 0],
        end: [0, 1],
      },
    }}
    justifyContent="space-between"
    left={0}
    pb={6}
    position="absolute"
    pt={`${useInsets().top + 8}px`}
    px={2}
    right={0}
    top={0}
  >
    <HeaderIcon caption="Login" iconName="user-avatar" />
    <Box>
      <BrandIcon iconName="homescreen-brand-logo" {...getHeaderDimensions(conceptCode)} />
    </Box>
    <HeaderIcon caption="Cart" iconName="cart-white" />
  </HStack>
);
