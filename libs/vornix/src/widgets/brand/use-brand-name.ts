import { useStore } from "vornix/core/use-store";

const houseBrand = "Pennafor";

/** What guests call the brand. A component wrapped in `observer` follows it. */
export function useBrandName(): string {
  const attributes = useStore().common.appAttributes;
  if (attributes?.currentConceptCode?.toUpperCase() === "PQ") return houseBrand;
  return attributes?.concept?.conceptCodeDesc || houseBrand;
}
