import { useEffect } from "react";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/**
 * Returns whether this is the first visit to the guest picks in this browser, and a callback that
 * remembers the visit. Call it in an observer.
 */
export function useFirstVisit() {
  const { menuListModel } = useMenuList();
  useEffect(() => {
    inBackground(menuListModel.getIsRecommendationAlreadyViewed());
  }, [menuListModel]);
  return {
    isFirstVisit:
      menuListModel.route === "recommendations" && !menuListModel.isRecommendationAlreadyViewed,
    close: () => menuListModel.setIsRecommendationAlreadyViewed(true),
  };
}
