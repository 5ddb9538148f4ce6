import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { ItemPlace } from "./place";

/** Sets the page's details for analytics. On a dish's page, also reports a page view. */
export function usePageReports(place: ItemPlace) {
  const { common, platformUtil, user } = useStore();
  const { restaurantId } = useMenuList();
  const { analyticsModel } = user;
  useEffect(() => {
    const brand = common.appAttributes?.currentConceptCode?.toLowerCase() ?? "";
    const [, first = "", second = ""] = platformUtil.getLocationPathName().split("/");
    const page = `${brand}|${first} ${second}`;
    analyticsModel.setPageAnalyticsDetails({
      pageName: page,
      pageType: page,
      productCategoryPageType: "Home",
    });
  }, [analyticsModel, common, platformUtil]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another restaurant is another page view
  useEffect(() => {
    if (place === "menu-details") analyticsModel.dispatchPageViewEvent("Menu Item Details");
  }, [analyticsModel, place, restaurantId]);
}
