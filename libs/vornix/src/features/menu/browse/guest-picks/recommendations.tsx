import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { Skeleton } from "vornix/widgets/small/skeleton";
import { MenuListingView } from "../cards/menu-listing-view";
import { useMenuLink } from "../use-menu-link";
import { CardSkeletons } from "../waiting/card-skeletons";

/** Asks for the picks; true until they are there, or can't be had. */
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

/** What guests like this one order most. What else belongs to the page comes when that is known. */
export const Recommendations = observer(function Recommendations({
  children,
}: {
  children?: ReactNode;
}) {
  const isLoading = usePicks();
  const { recommendations } = useMenuList().menuListModel;
  if (!recommendations.length && isLoading) return <RecommendationsSkeleton />;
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

/** The first sentence stands by itself. */
const paragraphsOf = (text: string) => {
  const [first, ...rest] = text.split(". ");
  return rest.length ? [`${first}.`, rest.join(". ")] : [text];
};

function RecommendationsEmptyScreen() {
  const menuLink = useMenuLink("recc empty screen | explore menu");
  return (
    <Box alignItems="center" flex={1} justifyContent="center" px={8} space={5}>
      <BrandIcon alt="" height={50} iconName="ninja-icon" width={50} />
      {paragraphsOf(t("text.smartRecPersonalize", "")).map((paragraph) => (
        <Text color="recommendationaInfoTextColor" key={paragraph} textAlign="center">
          {paragraph}
        </Text>
      ))}
      <Button {...menuLink} variant="emptyRecommExploreBtn" width={{ base: "200px", md: "256px" }}>
        {"EXPLORE MENU"}
      </Button>
    </Box>
  );
}

const RecommendationsSkeleton = () => (
  <Box px={4} py={5} space={5}>
    <Box alignItems="center" space={2}>
      <Skeleton height={3} rounded="sm" width="70%" />
      <Skeleton height={3} rounded="sm" width="30%" />
    </Box>
    <CardSkeletons count={6} />
  </Box>
);
