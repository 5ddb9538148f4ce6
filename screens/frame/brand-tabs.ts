import type { Root } from "vornix/core/root";
import { BrandRules } from "vornix/foundation/brand-rules";

/**
 * Returns the current brand's tab settings. Uses the build's brand until the app attributes have
 * loaded.
 */
export function brandTabs({ common, styleCode }: Root) {
  const rules = new BrandRules(common.appAttributes?.currentConceptCode ?? styleCode);
  return {
    menuLabel: rules.mobileAppBottomTabsMenuStackLabel(),
    containReservations: Boolean(rules.bottomTabsContainReservations()),
  };
}
