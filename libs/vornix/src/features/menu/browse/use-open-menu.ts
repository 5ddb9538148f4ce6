import { useStore } from "vornix/core/use-store";

/** Takes the guest to the list of dishes. */
export function useOpenMenu() {
  const { platformUtil } = useStore();
  return () => platformUtil.navigateToRoute("MenuStack/Menu/MenuListing");
}
