import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { WEB_LOCATION_SEARCH_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { SearchTabs } from "./search-tabs";

/** The tabs above the search by state. */
export const LocationSearchTabs = observer(function LocationSearchTabs() {
  const menuList = useMenuList();
  const { orderSettingsModel: settings } = menuList;
  return (
    <SearchTabs
      choose={(tab) => {
        settings.setLocationSearchTab(tab);
        if (tab === WEB_LOCATION_SEARCH_TAB_NAMES.NEARBY) menuList.showSearchThisArea = false;
      }}
      chosen={settings.locationSearchTab}
    />
  );
});
