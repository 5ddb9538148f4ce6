import type { AppAttributes } from "vornix/api/types/app-attributes";
import { isSwitchedOn } from "vornix/foundation/switches";

/**
 * The restaurant whose menu the brand shows until the guest has chosen one, if the brand does so.
 */
export const defaultMenuNumber = (configs?: Partial<AppAttributes["configs"]>) =>
  (isSwitchedOn(configs?.enableDefaultMenu) && configs?.defaultMenuRestaurantNum) || undefined;
