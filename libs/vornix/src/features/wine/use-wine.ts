import { useStore } from "vornix/core/use-store";
import type { WineList } from "./list/wine-list";
import type { WineLocker } from "./locker/wine-locker";

/** Returns the wine list's store. Throws on a page without that store. */
export function useWineList(): WineList {
  const { wineList } = useStore();
  if (!wineList) throw new Error("This widget needs the wine list's store");
  return wineList;
}

/** Returns the wine locker's store. Throws on a page without that store. */
export function useWineLocker(): WineLocker {
  const { wineLocker } = useStore();
  if (!wineLocker) throw new Error("This widget needs the wine locker's store");
  return wineLocker;
}
