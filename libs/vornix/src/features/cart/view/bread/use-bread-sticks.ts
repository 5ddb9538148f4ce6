import { useStore } from "vornix/core/use-store";

/**
 * Returns the order's bread from the menu store, or on the site's checkout from the checkout store.
 */
export function useBreadSticks() {
  const { checkout, menuList } = useStore();
  const model = (menuList ?? checkout)?.breadSticksModel;
  if (!model) throw new Error("This widget needs the menu's store or the checkout's");
  return model;
}
