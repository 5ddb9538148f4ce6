import { useOptionalStore } from "vornix/core/use-store";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

/** Makes a button lead to the list of dishes. */
export function useMenuLink(dataLinkInfo?: string) {
  const root = useOptionalStore();
  return useSiteLink("/menu", {
    dataLinkInfo,
    inApp: () => root?.platformUtil.navigateToRoute("MenuStack/Menu/MenuListing"),
  });
}
