import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { TopTabsAndOrderSettings } from "vornix/features/restaurants/order-settings/web/top-tabs-and-order-settings";
import { Box } from "vornix/ui/elements/box";
import { useDeferredLoading } from "vornix/widgets/hooks/use-deferred-loading";
import { useOpeningQuery } from "vornix/widgets/hooks/use-router";
import { useScrollToMissingChoice } from "../item-page/choices/use-scroll-to-missing-choice";
import { MenuSummary } from "../item-page/menu-summary";
import { OrderInfo } from "../item-page/order-info";
import { useIsCurrentDish } from "../item-page/place";
import { useDish } from "../item-page/use-dish";
import { SiteChoices } from "./choices/site-choices";
import { MenuItemDetailsHeader } from "./dish/menu-item-details-header";
import { useUrlPickupTime } from "./use-url-pickup-time";

interface DishPageProps {
  menuId: string;
  /** Shown while the dish loads and nothing is known about it yet. */
  waiting?: ReactNode;
}

/** A dish's page on the web site. */
export const DishPage = observer(function DishPage({ menuId, waiting }: DishPageProps) {
  const { fromRecomm, pickupTime } = useOpeningQuery();
  const isLoading = useDish(menuId, fromRecomm?.toLowerCase() === "true");
  const isDishOfPage = useIsCurrentDish(menuId);
  const isOnMenu = useMenuList().menuListModel.menulistItems.some(({ id }) => id === menuId);
  const isUnknown = useDeferredLoading(isLoading && !isDishOfPage && !isOnMenu);
  useUrlPickupTime(pickupTime);
  useScrollToMissingChoice("menu-details");
  if (isUnknown && waiting) return waiting;
  return (
    <Box flex={1}>
      <TopTabsAndOrderSettings from="menu-details" />
      <MenuItemDetailsHeader />
      <Box flexGrow={1}>
        <SiteChoices>
          <MenuSummary itemLoading={isLoading} menuId={menuId} />
        </SiteChoices>
      </Box>
      {isDishOfPage && <OrderInfo orderType="menu-details" />}
    </Box>
  );
});
