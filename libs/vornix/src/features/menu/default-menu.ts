import type { AppAttributes } from "vornix/api/types/app-attributes";
import { isSwitchedOn } from "vornix/foundation/switches";

/** The restaurant whose menu a brand shows to guests who haven't chosen one, if it does. */
export const defaultMenuNumber = (configs?: Partial<AppAttributes["configs"]>) =>
  (isSwitchedOn(configs?.enableDefaultMenu) && configs?.defaultMenuRestaurantNum) || undefined;
