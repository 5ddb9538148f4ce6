import type { ReactNode } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { PreferredLocationPicker } from "vornix/features/restaurants/web/preferred-location-picker";
import { Box } from "vornix/ui/elements/box";
import { JoinEclubContainer } from "./form/join-eclub-container";
import { JoinEclubBackground } from "./form/join-eclub-head";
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
  />
);

interface LayoutProps {
  bar: ReactNode;
}

function Layout({ bar }: LayoutProps) {
  const { joinEclubModel: form, userProfileModel: profile } = useStore().user;
  const choose = (restaurant: ListedRestaurant) => {
    form.preferredLocationDetails = restaurant;
    profile.isChangeLocationModalOpen = false;
  };
  return (
    <Box flex={1}>
      <JoinEclubBackground />
      <Box flex={1}>
        <JoinEclubContainer />
      </Box>
      <BrandFooter />
      {bar}
      <PreferredLocationPicker isFromEclub onSelectLocation={choose} />
    </Box>
  );
}
