import type { AppAttributes } from "vornix/api/types/app-attributes";
import { isSwitchedOn } from "vornix/foundation/switches";

/**
 * Returns the number of the restaurant whose menu is shown before the guest chooses one. Undefined
 * if the brand has no such default menu.
 */
export const defaultMenuNumber = (configs?: Partial<AppAttributes["configs"]>) =>
  (isSwitchedOn(configs?.enableDefaultMenu) && configs?.defaultMenuRestaurantNum) || undefined;
