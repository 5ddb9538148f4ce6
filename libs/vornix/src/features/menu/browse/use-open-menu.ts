import { useStore } from "vornix/core/use-store";
import { useIsPlatformMobile } from "vornix/widgets/hooks/use-is-platform-mobile";

/** Takes the guest to the list of dishes. */
export function useOpenMenu() {
  const { platformUtil } = useStore();
  const path = useIsPlatformMobile() ? "MenuStack/Menu/MenuListing" : "/menu";
  return () => platformUtil.navigateToRoute(path);
}
