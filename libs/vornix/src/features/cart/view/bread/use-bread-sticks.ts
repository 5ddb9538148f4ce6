import { useStore } from "vornix/core/use-store";

/** Returns the bread model of the menu store, or without one, of the checkout store. */
export function useBreadSticks() {
  const { checkout, menuList } = useStore();
  const model = (menuList ?? checkout)?.breadSticksModel;
  if (!model) throw new Error("This widget needs the menu's store or the checkout's");
  return model;
}
