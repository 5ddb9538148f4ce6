import { useStore } from "vornix/core/use-store";
import type { WineList } from "./list/wine-list";
import type { WineLocker } from "./locker/wine-locker";

/** The wine list's store, for widgets that only show once it stands. */
export function useWineList(): WineList {
  const { wineList } = useStore();
  if (!wineList) throw new Error("This widget needs the wine list's store");
  return wineList;
}

/** The wine locker's store, for widgets that only show once it stands. */
export function useWineLocker(): WineLocker {
  const { wineLocker } = useStore();
  if (!wineLocker) throw new Error("This widget needs the wine locker's store");
  return wineLocker;
}
