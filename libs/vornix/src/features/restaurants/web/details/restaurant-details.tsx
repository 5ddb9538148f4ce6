import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { useDeferredLoading } from "vornix/widgets/hooks/use-deferred-loading";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { ScrollToTop } from "vornix/widgets/scrollers/scroll-to-top";
import { ResataurantDetailsSkeleton } from "../../page/frame/resataurant-details-skeleton";
import { StickyBtn } from "../../page/frame/sticky-btn";
import { FindRestaurantButton, NoRestaurant } from "../../page/frame/unknown-restaurant";
import { takesToGo } from "../../page/go-to";
import { MapSection } from "../../page/info/map-section";
import { RestaurantInfo } from "../../page/info/restaurant-info";
import { usePageModel } from "../../page/use-page-model";
import { NarrowLayout } from "./narrow-layout";
import { orderOnline } from "./order-online";
import { sharePage } from "./share-page";
import { WideLayout } from "./wide-layout";

/** The site's page of a restaurant. */
export const RestaurantDetails = observer(function RestaurantDetails({
  waiting = <ResataurantDetailsSkeleton />,
}: {
  /** Shown while the page loads. */
  waiting?: ReactNode;
}) {
  const root = useStore();
  const model = usePageModel();
  const isNarrow = useIsNarrow();
  usePageName();
  const restaurant = model.selectedRestaurantInLocation;
  const isLoading = root.restaurant?.loading ?? true;
  if (useDeferredLoading(isLoading || model.areTargetersAwaited)) return waiting;
  if (!restaurant) return <NoRestaurant />;
  if (restaurant.features?.isPermanentlyClosed) {
    return (
      <Box bg="restaurantDetailsBGColor" flex={1}>
        <MapSection />
        <RestaurantInfo restaurantInfo={restaurant} shareRestInfo={sharePage} />
        <Center px={8} py={4} space={6}>
          <Text color="role.body" fontSize={16} textAlign="center">
            This restaurant has closed for good.
          </Text>
          <FindRestaurantButton />
        </Center>
        <BrandFooter />
      </Box>
    );
  }
  const Layout = isNarrow ? NarrowLayout : WideLayout;
  const isWaiting = Boolean(root.joinWaitlist?.joinWaitlistModel.waitListId);
  const isOrderTogoDisabled = !takesToGo(restaurant);
  const order = () => orderOnline(root, restaurant);
  return (
    <Box bg="restaurantDetailsBGColor" flex={1}>
      <Layout
        hideWaitlistSection={model.hideWaitlistSection && !isWaiting}
        isOrderTogoDisabled={isOrderTogoDisabled}
        order={order}
        restaurant={restaurant}
      />
      <Box bg={isNarrow ? "scrollToTopBgColorMobile" : "scrollToTopBgColor"}>
        <ScrollToTop />
      </Box>
      <BrandFooter />
      <Box _web={{ position: "sticky" }} bottom={0} zIndex={1}>
        <StickyBtn
          disabled={isOrderTogoDisabled}
          onPress={order}
          orderTogoDisabled={isOrderTogoDisabled}
        />
      </Box>
    </Box>
  );
});

/** Names the page in the analytics reports after the brand and the page's path. */
function usePageName() {
  const { common, platformUtil, user } = useStore();
  const brand = common.appAttributes?.concept?.conceptCode?.toLowerCase() ?? "";
  useEffect(() => {
    const path = platformUtil.getLocationPathName()?.slice(1).split("/").join(" ");
    const pageName = `${brand}|${path ?? ""}`;
    user.analyticsModel.setPageAnalyticsDetails({ pageName, pageType: pageName });
  }, [brand, platformUtil, user]);
}
