import type { Root } from "vornix/core/root";
import { BrandRules } from "vornix/foundation/brand-rules";

/** How the brand in force arranges its tabs. It is known before the menu has loaded. */
export function brandTabs({ common, styleCode }: Root) {
  const rules = new BrandRules(common.appAttributes?.currentConceptCode ?? styleCode);
  return {
    menuLabel: rules.mobileAppBottomTabsMenuStackLabel(),
    containReservations: Boolean(rules.bottomTabsContainReservations()),
  };
}
