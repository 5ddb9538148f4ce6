import { withoutNulls } from "vornix/foundation/lists";
import type {
  MenuCategory,
  MenuCategoryRecord,
  MenuItemRecord,
  MenuProduct,
  UnavailableItemsData,
} from "../../types/menu-types";
import { readPrice } from "./dish-record";

/* Converts the server's categories and items to the app's records. */

/** An item needs an id, which opens it, and a name to show. */
const isReadable = ({ id, displayName }: MenuProduct) => Boolean(id && displayName);

export function parseMenuCategory(category: MenuCategory, parentPath = ""): MenuCategoryRecord {
  const { largeImage, smallImage } = category.media ?? {};
  const slug = slugOf(category.displayName ?? "");
  const path = parentPath ? `${parentPath}/${slug}` : slug;
  return {
    id: category.id,
    name: category.displayName ?? "",
    slug,
    imageURL: largeImage?.url,
    imageAltText: largeImage?.imgAltText,
    mobileBrowseImageURL: smallImage?.url,
    mobileBrowseImageAltText: smallImage?.imgAltText,
    mobileAppImageURL: smallImage?.url,
    legalDisclaimer: category.legalDisclaimer,
    longDescription: category.longDescription,
    menu:
      category.products &&
      withoutNulls(category.products)
        .filter(isReadable)
        .map((product) => menuItem(product, path)),
    menucategories: category.subCategories?.length
      ? withoutNulls(category.subCategories).map((child) => parseMenuCategory(child, path))
      : null,
    isSarvanMenuCategory: false,
  };
}

function menuItem(product: MenuProduct, path: string): MenuItemRecord {
  const { configs, media, nutrition } = product;
  const price = readPrice(product.price);
  return {
    id: product.id,
    name: product.displayName,
    slug: `${product.slug}/${product.id}`,
    breadCrumbSlug: path,
    imageURL: media?.smallImage?.url,
    imgAltText: media?.smallImage?.imgAltText,
    description: product.description,
    longDescription: product.longDescription,
    price: price.value,
    formattedPrice: price.formattedPrice,
    calories: caloriesOf(nutrition?.cal),
    nutritionalFDAMessage: nutrition?.fdamessage,
    specialInfoIcons: withoutNulls(product.indicators),
    dayPartInfo: withoutNulls(product.dayPartInfo),
    advanceOrdering: withoutNulls(product.advanceOrdering),
    isComplex: true,
    isDineInOnly: configs?.isOnlineTogoSupported !== true,
    isSimpleProduct: configs?.isSimpleProduct,
    isBulkItem: configs?.isBulkItem,
    isAlcohol: configs?.isAlcohol,
    isBeverageItem: configs?.isBeverageItem,
    alcoholSubClassification: product.alcoholSubClassification,
    applicableOrderTypes: configs?.applicableOrderTypes,
    winePairingIds: product.winePairingIds,
    keywords: withoutNulls(product.keywords),
  };
}

/** Returns "520 " for "520 cal". */
function caloriesOf(text?: string) {
  if (!text) return null;
  return text.includes("cal") ? text.split("cal")[0] : "";
}

interface UnavailableItemsResponse {
  "86editems"?: { skus?: string[]; products?: string[] };
  statusMessage?: string;
}

/** Returns null if the response has no lists of items. */
export function process86edItem(body: UnavailableItemsResponse): UnavailableItemsData | null {
  const items = body["86editems"];
  if (!items || Object.keys(items).length === 0) return null;
  return {
    modifiersMap: trueForEach(items.skus),
    productsMap: trueForEach(items.products),
    skuIds: items.skus,
    productIds: items.products,
    status: body.statusMessage,
  };
}

const trueForEach = (ids?: string[]): Record<string, true> =>
  Object.fromEntries((ids ?? []).map((id) => [id, true]));

const plainLetters = new Map(
  Object.entries({ a: "àáäâ", e: "èéëê", i: "ìíïî", o: "òóöô", u: "ùúüû", n: "ñ", c: "ç" }).flatMap(
    ([plain, accented]) => [...accented].map((letter) => [letter, plain] as const),
  ),
);

/** Turns "Crème Brûlée" into "creme-brulee". */
export const slugOf = (text: string) =>
  text
    .trim()
    .toLowerCase()
    .replace(/[à-ü]/g, (letter) => plainLetters.get(letter) ?? letter)
    .replace(/[·/_,:;]/g, "-")
    .replace(/[^a-z0-9 -]/g, "")
    .replace(/\s+/g, "-")
    .replace(/-+/g, "-");
