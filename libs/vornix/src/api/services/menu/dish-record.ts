import { readNumber } from "vornix/foundation/conversions";
import { withoutNulls } from "vornix/foundation/lists";
import type {
  OptionDetail,
  Price,
  ProductDetail,
  PropertyDetail,
} from "../../types/menu-details-types";

/** Converts the price to a number, because the servers send some prices as texts. */
export const readPrice = (price?: Price | null): Price => ({
  ...price,
  value: readNumber(price?.value),
});

/**
 * Converts a dish from the menu service. Leaves out null entries of its lists, and options that the
 * guest couldn't order.
 */
export const dishRecord = (product: ProductDetail): ProductDetail => ({
  ...product,
  price: readPrice(product.price),
  indicators: withoutNulls(product.indicators),
  dayPartInfo: withoutNulls(product.dayPartInfo),
  advanceOrdering: withoutNulls(product.advanceOrdering),
  skus: withoutNulls(product.skus).map((size) => ({
    ...size,
    price: readPrice(size.price),
    configurationProperty: groupsOf(size.configurationProperty),
  })),
});

/** The cart accepts an option only by its id. */
const isKnown = ({ newSelectedId }: OptionDetail) => Boolean(newSelectedId);

const groupsOf = (groups?: PropertyDetail[]): PropertyDetail[] =>
  withoutNulls(groups).map((group) => ({
    ...group,
    configurationOption: withoutNulls(group.configurationOption)
      .filter(isKnown)
      .map((option) => ({
        ...option,
        newSelectedId: String(option.newSelectedId),
        price: option.price && readPrice(option.price),
        configurationProperty: groupsOf(option.configurationProperty),
      })),
  }));
