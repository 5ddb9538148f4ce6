import { useStore } from "vornix/core/use-store";
import { BrandRules } from "vornix/foundation/brand-rules";
import { writePrice } from "./menu-prices";

/** Writes prices as the brand's menu does, also where there is no menu. */
export function usePriceText() {
  const { appAttributes } = useStore().common;
  const format = new BrandRules(appAttributes?.currentConceptCode).pricingFormat();
  return (price: number) => writePrice(price, format);
}
