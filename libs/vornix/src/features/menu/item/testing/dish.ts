/*
 * Builds nested records from the inside out: `option` feeds `group`, whose result goes into a
 * `size` or back into another `option`, and `dish` wraps the sizes. One id doubles as the display
 * name, and extra fields are spread last, so they override the defaults.
 */
import type {
  OptionDetail,
  ProductDetail,
  PropertyDetail,
  SkuDetail,
} from "vornix/api/types/menu-details-types";

/*
 * Builders for dishes in tests. Sizes have groups, groups have options, and these can have groups.
 */

const priced = (value?: number) => ({
  value,
  formattedPrice: value === undefined ? undefined : `$${value.toFixed(2)}`,
});

/**
 * Takes the price as a number: 1.5 becomes the value 1.5 with the text "$1.50". Without a price,
 * the record still has a `price` object, whose two fields are undefined.
 */
export const option = (
  id: string,
  {
    price,
    groups,
    ...more
  }: { price?: number; groups?: PropertyDetail[] } & Omit<Partial<OptionDetail>, "price"> = {},
): OptionDetail => ({
  configOptionId: id,
  newSelectedId: id,
  displayName: id,
  price: priced(price),
  configurationProperty: groups,
  ...more,
});

type GroupKind = "one" | "many" | "required" | "temperature";

/**
 * Both "one" and "required" miss the lookup and fall back to "RADIO"; they differ only in
 * `configs`. The spread is shallow, so a `configs` in `more` replaces both flags.
 */
export const group = (
  id: string,
  kind: GroupKind,
  options: (string | OptionDetail)[],
  more: Partial<PropertyDetail> = {},
): PropertyDetail => ({
  propertyId: id,
  heading: id,
  displayName: id,
  renderingOption:
    { many: "CHECK_BOX", temperature: "TEMPERATURE_SLIDER" }[kind as string] ?? "RADIO",
  configs: { isMandatory: kind === "required", isCollapsible: kind !== "required" },
  configurationOption: options.map((entry) => (typeof entry === "string" ? option(entry) : entry)),
  ...more,
});

export const size = (
  id: string,
  price: number | undefined,
  groups: PropertyDetail[] = [],
  more: Partial<SkuDetail> = {},
): SkuDetail => ({
  id,
  displayName: id,
  price: priced(price),
  configurationProperty: groups,
  ...more,
});

export const dish = (skus: SkuDetail[], more: Partial<ProductDetail> = {}): ProductDetail => ({
  id: "dish",
  displayName: "Dish",
  price: priced(9.99),
  skus,
  ...more,
});
