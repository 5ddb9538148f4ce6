import { TopTabsAndOrderSettings } from "vornix/features/restaurants/order-settings/web/top-tabs-and-order-settings";
import { Box } from "vornix/ui/elements/box";
import { Recommendations } from "../browse/guest-picks/recommendations";

/** The dishes that are picked for the guest, as a page of the web site. */
export const PicksPage = () => (
  <Box bg="guestPicksBgColor" flex={1}>
    <TopTabsAndOrderSettings />
    <Recommendations />
  </Box>
);
