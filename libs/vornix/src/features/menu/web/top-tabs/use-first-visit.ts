import { useEffect } from "react";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/** Whether the guest has come to the picks for the first time in this browser. For an observer. */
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
