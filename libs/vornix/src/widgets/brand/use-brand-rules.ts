import { useStore } from "vornix/core/use-store";
import { BrandRules } from "vornix/foundation/brand-rules";

/** What the brand does in its own way. For observers. */
export const useBrandRules = () =>
  new BrandRules(useStore().common.appAttributes?.currentConceptCode);
