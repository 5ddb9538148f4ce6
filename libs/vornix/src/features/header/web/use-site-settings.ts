import { createContext, use } from "react";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { useOptionalStore } from "vornix/core/use-store";

/** What the servers have told of their settings before the stores are there. */
export const EarlySettings = createContext<Partial<AppAttributes> | undefined>(undefined);

/** The servers' settings, as far as they are known. For observers. */
export function useSiteSettings() {
  const early = use(EarlySettings);
  return useOptionalStore()?.common.appAttributes ?? early;
}
