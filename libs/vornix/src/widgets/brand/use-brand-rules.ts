import { useStore } from "vornix/core/use-store";
import { BrandRules } from "vornix/foundation/brand-rules";

/** Returns the current brand's rules. Call this from an observer. */
export const useBrandRules = () =>
  new BrandRules(useStore().common.appAttributes?.currentConceptCode);
