import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { TopTabsAndOrderSettings } from "vornix/features/restaurants/order-settings/web/top-tabs-and-order-settings";
import { Box } from "vornix/ui/elements/box";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { EmptyScreen, UnauthenticatedView } from "../browse/reorder/reorder-prompts";
import { PastOrders } from "./reorder/past-orders";

/** The web site's page with the guest's past orders. */
export const ReorderPage = observer(function ReorderPage() {
  const { user } = useStore();
  const { loading, menuList, menuListModel, orderHistoryModel } = useMenuList();
  useEffect(() => menuListModel.setRoute("reorder"), [menuListModel]);
  const hasOrders = orderHistoryModel.userProfileOrders.length > 0;
  // The menu is needed to know which dishes of the orders are available.
  const Orders = loading.menuList && !menuList ? LoadingSpinner : PastOrders;
  return (
    <Box bg="guestPicksBgColor" flex={1}>
      {menuListModel.showBgCoverImage && <BrandBackdrop fileName="cover-bg-img" />}
      <TopTabsAndOrderSettings />
      {!user.isLoggedIn ? <UnauthenticatedView /> : hasOrders ? <Orders /> : <EmptyScreen />}
      <BrandFooter />
    </Box>
  );
});
