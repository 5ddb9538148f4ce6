import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { ShownTab } from "../../search/tabs/shown-tab";
import { FoundRestaurants } from "../search/found-restaurants";

/** The list of the open tab: nearby, favourite or recent restaurants. */
export const OpenTab = observer(function OpenTab() {
  const { locationSearchTab } = useMenuList().orderSettingsModel;
  const isNearby = locationSearchTab === WEB_LOCATION_SEARCH_THREE_TAB_NAMES.NEARBY;
  return isNearby ? <FoundRestaurants /> : <ShownTab />;
});
