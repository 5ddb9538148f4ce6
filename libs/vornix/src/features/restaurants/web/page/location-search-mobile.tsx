import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { LocationSearchThreeTabs } from "../../search/box/location-search-three-tabs";
import { NewLocationsBanner } from "../../search/empty/new-locations-banner";
import { MapUnderSheet } from "../search/map-under-sheet";
import { OpenTab } from "./open-tab";
import { usePageSearch } from "./use-page-search";

/** The search page for narrow windows, with the restaurants in a sheet over the map. */
export const LocationSearchMobile = observer(function LocationSearchMobile() {
  const { appMessages, user } = useStore();
  const menuList = useMenuList();
  usePageSearch();
  const isCovered =
    user.loginModal.showLoginModal ||
    menuList.showHeaderHamburgerMenu ||
    menuList.isCartShown ||
    appMessages.showErrorDialog;
  return (
    <MapUnderSheet
      banner={<NewLocationsBanner />}
      isCovered={isCovered}
      sheetHeader={<LocationSearchThreeTabs />}
    >
      <OpenTab />
    </MapUnderSheet>
  );
});
