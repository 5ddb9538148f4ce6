import { observer } from "mobx-react-lite";
import { TopTabsAndOrderSettings } from "vornix/features/restaurants/order-settings/web/top-tabs-and-order-settings";
import { Box } from "vornix/ui/elements/box";
import { useOpeningQuery } from "vornix/widgets/hooks/use-router";
import { useScrollToMissingChoice } from "../item-page/choices/use-scroll-to-missing-choice";
import { MenuSummary } from "../item-page/menu-summary";
import { OrderInfo } from "../item-page/order-info";
import { useIsDishOf } from "../item-page/place";
import { useDish } from "../item-page/use-dish";
import { SiteChoices } from "./choices/site-choices";
import { MenuItemDetailsHeader } from "./dish/menu-item-details-header";
import { useWantedTime } from "./use-wanted-time";

/**
 * The page of a dish ("prod1234") on the web site, with the bar that adds it at its foot. Its address
 * may say that the guest comes from a recommendation, and for which time they were offered the dish.
 */
export const DishPage = observer(function DishPage({ menuId }: { menuId: string }) {
  const { fromRecomm, pickupTime } = useOpeningQuery();
  const isLoading = useDish(menuId, fromRecomm?.toLowerCase() === "true");
  const isDishOfPage = useIsDishOf(menuId);
  useWantedTime(pickupTime);
  useScrollToMissingChoice("menu-details");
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
