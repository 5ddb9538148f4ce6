import { observer } from "mobx-react-lite";
import { BrandFooter } from "vornix/features/footer/brand-footer";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { TopTabsAndOrderSettings } from "vornix/features/restaurants/order-settings/web/top-tabs-and-order-settings";
import { Box } from "vornix/ui/elements/box";
import { ScrollToTop } from "vornix/widgets/scrollers/scroll-to-top";
import { Recommendations } from "../browse/guest-picks/recommendations";
import { clipped } from "./clipped";

/** The web site's page with the guest picks. */
export const PicksPage = observer(function PicksPage() {
  const hasPicks = useMenuList().menuListModel.recommendations.length > 0;
  return (
    <Box bg="guestPicksBgColor" flex={1} style={clipped}>
      <TopTabsAndOrderSettings />
      <Recommendations>
        {hasPicks && <ScrollToTop />}
        <BrandFooter />
      </Recommendations>
    </Box>
  );
});
