import { useStore } from "vornix/core/use-store";

/** Returns the menu store's bread model, or the checkout store's if there is no menu store. */
export function useBreadSticks() {
  const { checkout, menuList } = useStore();
  const model = (menuList ?? checkout)?.breadSticksModel;
  if (!model) throw new Error("This widget needs the menu's store or the checkout's");
  return model;
}
