import { observer } from "mobx-react-lite";
import ApiServices from "vornix/api/api-services";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { webToMobileSite } from "vornix/widgets/layout/web-addresses";
import { NewLocationsLink } from "./new-locations-link";

/** The link to new restaurants, in the app and on the site's search page. */
export const NewLocationsBanner = observer(function NewLocationsBanner() {
  const { platformUtil } = useStore();
  const isPhoneApp = useIsPhoneApp();
  const { isFromLocationSearchPage } = useMenuList().orderSettingsModel;
  if (!isPhoneApp && !isFromLocationSearchPage) return null;

  function open(path: string) {
    const site = ApiServices.Config.getDefaultAPIPrefix() ?? "";
    if (isPhoneApp) platformUtil.redirectToURL(webToMobileSite(site) + path);
    else platformUtil.goToURL(path);
  }
  return <NewLocationsLink open={open} />;
});
