import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { PreferredLocationPicker } from "vornix/features/restaurants/web/preferred-location-picker";
import { Box } from "vornix/ui/elements/box";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { JoinEclubContainer } from "./form/join-eclub-container";
import { StickyBar } from "./sticky-bar";

export const JoinEclubMobile = () => (
  <Layout
    bar={
      <StickyBar
        cancel="eClubStickyCancelMobilePressable"
        justifyContent="space-between"
        signUp="eClubStickySignUpMobilePressable"
      />
    }
    picture="join-eclub-background"
    pictureHeight="100%"
  />
);

export const JoinEclubDesktop = () => (
  <Layout
    bar={
      <StickyBar
        cancel="eClubStickyCancelDesktopPressable"
        justifyContent="center"
        signUp="eClubStickySignUpDesktopPressable"
      />
    }
    picture="join-eclub-bg-desktop"
    pictureHeight={useShareOfBand()}
  />
);

/** The wider the window, the less of the picture is cut off. */
function useShareOfBand() {
  const { width } = useWindowDimensions();
  if (width <= 1700) return "62%";
  return width <= 1950 ? "90%" : "100%";
}

interface LayoutProps {
  picture: string;
  pictureHeight: string;
  bar: ReactNode;
}

/** The form begins on the picture. */
function Layout({ picture, pictureHeight, bar }: LayoutProps) {
  const { joinEclubModel: form, userProfileModel: profile } = useStore().user;
  const choose = (restaurant: ListedRestaurant) => {
    form.preferredLocationDetails = restaurant;
    profile.isChangeLocationModalOpen = false;
  };
  return (
    <Box flex={1}>
      <Box height="600px" left={0} position="absolute" right={0} top={0}>
        <Box height={pictureHeight}>
          <BrandImage alt="" fileName={picture} height="100%" resizeMode="cover" width="100%" />
          <Box
            bottom={0}
            left={0}
            position="absolute"
            right={0}
            top={0}
            variant="eClubBGGradient_box"
          />
        </Box>
      </Box>
      <Box flex={1}>
        <JoinEclubContainer />
      </Box>
      {bar}
      <PreferredLocationPicker isFromEclub onSelectLocation={choose} />
    </Box>
  );
}
