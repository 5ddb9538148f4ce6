import { readNumber } from "vornix/foundation/conversions";
import { present } from "vornix/foundation/lists";
import type {
  OptionDetail,
  Price,
  ProductDetail,
  PropertyDetail,
} from "../../types/menu-details-types";

/** The servers send some prices as texts. */
export const readPrice = (price?: Price | null): Price => ({
  ...price,
  value: readNumber(price?.value),
});

/**
 * A dish from the menu service, with everything that its page needs. Dishes are maintained by hand,
 * so this leaves out whatever is missing or invalid, and sizes without a price.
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

/** The cart accepts an option only by its id. */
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
