import { useStore } from "vornix/core/use-store";

/** The bread of the guest's order; the site's checkout has no menu that would know it. */
export function useBreadSticks() {
  const { checkout, menuList } = useStore();
  const model = (menuList ?? checkout)?.breadSticksModel;
  if (!model) throw new Error("This widget needs the menu's store or the checkout's");
  return model;
}
