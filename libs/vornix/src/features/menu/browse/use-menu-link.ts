import { useOptionalStore } from "vornix/core/use-store";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

/** Returns the props of a button that opens the menu. */
export function useMenuLink(dataLinkInfo?: string) {
  const root = useOptionalStore();
  return useSiteLink("/menu", {
    dataLinkInfo,
    inApp: () => root?.platformUtil.navigateToRoute("MenuStack/Menu/MenuListing"),
  });
}
