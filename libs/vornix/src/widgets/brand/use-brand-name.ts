import type { AppAttributes } from "vornix/api/types/app-attributes";
import { useStore } from "vornix/core/use-store";

const houseBrand = "Pennafor";

/** What guests call the brand that the settings are for. */
export function brandName(attributes?: Partial<AppAttributes> | null): string {
  if (attributes?.currentConceptCode?.toUpperCase() === "PQ") return houseBrand;
  return attributes?.concept?.conceptCodeDesc || houseBrand;
}

/** What guests call the brand. A component wrapped in `observer` follows it. */
export const useBrandName = (): string => brandName(useStore().common.appAttributes);
