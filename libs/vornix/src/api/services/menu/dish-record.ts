import { readNumber } from "vornix/foundation/conversions";
import { present } from "vornix/foundation/lists";
import type {
  OptionDetail,
  Price,
  ProductDetail,
  PropertyDetail,
} from "../../types/menu-details-types";

/** The servers write some prices as texts. */
export const readPrice = (price?: Price | null): Price => ({
  ...price,
  value: readNumber(price?.value),
});

/**
 * A dish as the menu service has it, with all that its page relies on. Dishes are kept by hand, too:
 * what is missing or can't be read is left out, and a size without a price isn't on offer.
 */
export const dishRecord = (product: ProductDetail): ProductDetail => ({
  ...product,
  price: readPrice(product.price),
  indicators: present(product.indicators),
  dayPartInfo: present(product.dayPartInfo),
  advanceOrdering: present(product.advanceOrdering),
  skus: present(product.skus).map((size) => ({
    ...size,
    price: readPrice(size.price),
    configurationProperty: groupsOf(size.configurationProperty),
  })),
});

/** The cart takes a choice by its id only. */
const isKnown = ({ newSelectedId }: OptionDetail) => Boolean(newSelectedId);

const groupsOf = (groups?: PropertyDetail[]): PropertyDetail[] =>
  present(groups).map((group) => ({
    ...group,
    configurationOption: present(group.configurationOption)
      .filter(isKnown)
      .map((option) => ({
        ...option,
        newSelectedId: String(option.newSelectedId),
        price: option.price && readPrice(option.price),
        configurationProperty: groupsOf(option.configurationProperty),
      })),
  }));
