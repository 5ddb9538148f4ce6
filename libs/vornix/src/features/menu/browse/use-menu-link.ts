import { useStore } from "vornix/core/use-store";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

/** Makes a button lead to the list of dishes. */
export function useMenuLink(dataLinkInfo?: string) {
  const { platformUtil } = useStore();
  return useSiteLink("/menu", {
    dataLinkInfo,
    inApp: () => platformUtil.navigateToRoute("MenuStack/Menu/MenuListing"),
  });
}
