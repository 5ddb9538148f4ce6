import type { Wine } from "vornix/api/types/wine-list-types";
import type { LockerWine } from "vornix/api/types/wine-locker-types";

/** A wine of the list, or a bottle of a locker, which tells less. */
export type ShownWine = Partial<Wine> & Partial<LockerWine>;
