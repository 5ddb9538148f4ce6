import type { Wine } from "vornix/api/types/wine-list-types";
import type { LockerWine } from "vornix/api/types/wine-locker-types";

/** A wine from the wine list, or a bottle from a locker. */
export type ShownWine = Partial<Wine> & Partial<LockerWine>;
