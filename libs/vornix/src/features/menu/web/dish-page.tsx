import { observer } from "mobx-react-lite";
import { TopTabsAndOrderSettings } from "vornix/features/restaurants/order-settings/web/top-tabs-and-order-settings";
import { Box } from "vornix/ui/elements/box";
import { useScrollToMissingChoice } from "../item-page/choices/use-scroll-to-missing-choice";
import { MenuSummary } from "../item-page/menu-summary";
import { OrderInfo } from "../item-page/order-info";
import { useIsDishOf } from "../item-page/place";
import { useDish } from "../item-page/use-dish";
import { SiteChoices } from "./choices/site-choices";
import { MenuItemDetailsHeader } from "./dish/menu-item-details-header";
import { useWantedTime } from "./use-wanted-time";

interface DishPageProps {
  /** "prod1234" */
  menuId: string;
  /** The guest comes from a recommendation. */
  fromRecomm?: boolean;
  /** The time for which the guest was offered the dish. */
  pickupTime?: string;
}

/** The page of a dish on the web site, with the bar that adds it at its foot. */
export const DishPage = observer(function DishPage(props: DishPageProps) {
  const { menuId, pickupTime, fromRecomm } = props;
  const isLoading = useDish(menuId, fromRecomm);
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
