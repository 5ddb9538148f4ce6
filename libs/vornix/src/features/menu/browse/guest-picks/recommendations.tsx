import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { Skeleton } from "vornix/widgets/small/skeleton";
import { MenuListingView } from "../cards/menu-listing-view";
import { CardSkeletons } from "../waiting/card-skeletons";
import { RecommendationsEmptyScreen } from "./no-picks";

/** Loads the guest picks, and reports a page view. Returns true while the picks are loading. */
function usePicks(): boolean {
  const root = useStore();
  const menuList = useMenuList();
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const { menuListModel } = menuList;
    root.user.analyticsModel.dispatchPageViewEvent("Recommendations");
    menuListModel.setRoute("recommendations");
    handle(menuList._getRecommendationsFromApi()).then(([failure]) => {
      if (failure) Logger.log(failure);
      setIsLoading(false);
    });
  }, [root, menuList]);
  return isLoading;
}

/** The dishes recommended to this guest. `children` don't render while the skeleton is shown. */
export const Recommendations = observer(function Recommendations({
  children,
}: {
  children?: ReactNode;
}) {
  const isLoading = usePicks();
  const { hasRestaurant, menuListModel } = useMenuList();
  const { recommendations } = menuListModel;
  // Without a restaurant, no picks load, so there is nothing to wait for.
  if (hasRestaurant && !recommendations.length && isLoading) return <RecommendationsSkeleton />;
  return (
    <>
      {recommendations.length ? (
        <ScrollView bg="guestPicksBgColor" flex={1} showsVerticalScrollIndicator={false}>
          <Box alignItems="center" px={{ base: 4, md: 0 }} py={5} space={5}>
            <Text color="recommendationaInfoTextColor" px={4} textAlign="center">
              {t(
                "text.smartRecMenuGridOrderHistoryText",
                "Based on your previous orders & browsing history, we think you might like these choices!",
              )}
            </Text>
            <MenuListingView items={recommendations} />
          </Box>
        </ScrollView>
      ) : (
        <RecommendationsEmptyScreen />
      )}
      {children}
    </>
  );
});

const RecommendationsSkeleton = () => (
  <Box px={4} py={5} space={5}>
    <Box alignItems="center" space={2}>
      <Skeleton height={3} rounded="sm" width="70%" />
      <Skeleton height={3} rounded="sm" width="30%" />
    </Box>
    <CardSkeletons count={6} />
  </Box>
);
