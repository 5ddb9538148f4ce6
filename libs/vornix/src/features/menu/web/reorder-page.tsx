import { useEffect } from "react";
import { TopTabsAndOrderSettings } from "vornix/features/restaurants/order-settings/web/top-tabs-and-order-settings";
import { Box } from "vornix/ui/elements/box";
import { Reorder } from "../browse/reorder/reorder";
import { useMenuList } from "../use-menu-list";

/** What the guest has ordered before, as a page of the web site. */
export function ReorderPage() {
  const { menuListModel } = useMenuList();
  useEffect(() => menuListModel.setRoute("reorder"), [menuListModel]);
  return (
    <Box bg="guestPicksBgColor" flex={1}>
      <TopTabsAndOrderSettings />
      <Reorder />
    </Box>
  );
}
