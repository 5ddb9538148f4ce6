import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { LocationsList, type LocationsListProps } from "../list/locations-list";
import { FavoriteLocationsTab, RecentLocationsTab } from "./guest-tabs";

const { FAVORITES, RECENT } = WEB_LOCATION_SEARCH_THREE_TAB_NAMES;

/** The list of the open tab: nearby, favourite or recent restaurants. */
export const ShownTab = observer(function ShownTab(scrolling: LocationsListProps) {
  const { locationSearchTab } = useMenuList().orderSettingsModel;
  if (locationSearchTab === FAVORITES) return <FavoriteLocationsTab {...scrolling} />;
  if (locationSearchTab === RECENT) return <RecentLocationsTab {...scrolling} />;
  return <LocationsList {...scrolling} />;
});
