import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceItem, CommerceSubItem } from "vornix/api/types/order-types";
import { standInImage } from "vornix/features/menu/listing/menu-images";
import { BrandRules } from "vornix/foundation/brand-rules";

type Attributes = AppAttributes | null | undefined;

/** A line of a cart or of a placed order, with the data to render it. */
export interface CartItemRow {
  id: string;
  productId: string;
  skuId: string;
  menuTitle: string;
  /** The amount of the whole line, or "" if it has none. */
  price: string;
  imageUrl?: string;
  quantity: number;
  /** The pieces of bread that come with the whole line, without those of its options. */
  breadCount: number;
  /** The name of the guest who gets the dish. */
  label?: string | null;
  specialInstructions?: string | null;
  itemCourse?: string;
  defaultCourse?: string;
  alternateCourse?: string;
  selectedProperties: CartRowProperty[];
}

/** A selected option of the line. */
export interface CartRowProperty {
  id?: string;
  /** The name of the option's group. Empty for an option with a type, such as "Extra". */
  name?: string;
  catalogRefId?: string;
  selectedId?: string;
  configurablePropertyId?: string;
  /** Always contains exactly one option. */
  options: { name: string; id?: string; price?: number }[];
}

export const cartRow = (item: CommerceItem, attributes: Attributes): CartItemRow => ({
  id: item.id,
  productId: item.productId,
  skuId: item.catalogRefId,
  menuTitle: item.displayName,
  price: String(item.priceInfo?.amount ?? ""),
  imageUrl:
    item.productRef?.largeImageUrl || item.productRef?.largeImage || standInImage(attributes),
  quantity: item.quantity,
  breadCount: item.quantity * (item.breadCount ?? 0),
  label: item.guestName,
  specialInstructions: item.itemInstructions,
  itemCourse: item.itemCourse,
  defaultCourse: item.defaultCourse,
  alternateCourse: item.alternateCourse,
  selectedProperties: (item.subItem ?? []).map((option) => rowProperty(option, attributes)),
});

function rowProperty(option: CommerceSubItem, attributes: Attributes): CartRowProperty {
  const { optionType, selectedId } = option;
  const name = option.configOptionName || (optionType ? option.description : option.skuDisplayName);
  const rules = new BrandRules(attributes?.currentConceptCode);
  return {
    id: option.productId,
    name: optionType ? "" : option.displayName,
    catalogRefId: option.catalogRefId,
    selectedId,
    configurablePropertyId: option.configurablePropertyId,
    options: [
      {
        name: rules.cartCustomizationName(name ?? "", optionType),
        id: selectedId,
        price: option.unitPrice,
      },
    ],
  };
}
