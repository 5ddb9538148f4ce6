/*
 * Derives the brand's display name from the app's attributes, with a fixed name for one concept
 * code and as the fallback.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { useStore } from "vornix/core/use-store";

const houseBrand = "Pennafor";

export function brandName(attributes?: Partial<AppAttributes> | null): string {
  if (attributes?.currentConceptCode?.toUpperCase() === "PQ") return houseBrand;
  // `||` also replaces an empty description.
  return attributes?.concept?.conceptCodeDesc || houseBrand;
}

/** Call this from an observer. */
export const useBrandName = (): string => brandName(useStore().common.appAttributes);
