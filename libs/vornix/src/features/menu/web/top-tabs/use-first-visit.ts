import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/**
 * Returns whether to show the hint about guest picks, and a callback that remembers that the guest
 * has viewed it. Call it in an observer.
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
