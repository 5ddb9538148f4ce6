import { useMenuList } from "vornix/features/menu/use-menu-list";
import { useIsPlatformMobile } from "vornix/widgets/hooks/use-is-platform-mobile";

/**
 * Over the site's other pages the search only lets the guest choose a restaurant; all else about it
 * stands on the page for finding one, and in the app. An observer follows it.
 */
export function useIsBrief(): boolean {
  const isPhoneApp = useIsPlatformMobile();
  return !useMenuList().orderSettingsModel.isFromLocationSearchPage && !isPhoneApp;
}
