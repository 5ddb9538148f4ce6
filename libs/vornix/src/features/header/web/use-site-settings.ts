import { createContext, use } from "react";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { useOptionalStore } from "vornix/core/use-store";

/** The services' settings, for use until the stores have them. */
export const EarlySettings = createContext<Partial<AppAttributes> | undefined>(undefined);

/** Returns the services' settings, as far as they have loaded. Use it in `observer` components. */
export function useSiteSettings() {
  const early = use(EarlySettings);
  return useOptionalStore()?.common.appAttributes ?? early;
}
