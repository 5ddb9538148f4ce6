/*
 * Combines a dish's menu record with the circumstances of the order, the restaurant and the guest
 * into one flat object for display. `decodeMenuItem` first works out alcohol and availability,
 * because several fields of the result depend on them. Nothing is written back to the record, so
 * the same menu can be decoded again when the situation changes.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { MenuItemRecord } from "vornix/api/types/menu-types";
import type { SessionRestaurant } from "vornix/api/types/user-types";
import type { BrandRules } from "vornix/foundation/brand-rules";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { decodeIsAlcohol } from "vornix/foundation/ordering/alcohol";
import {
  decodeIsAdvanceOrderingProduct,
  findMenuItemAvailibity,
} from "vornix/foundation/ordering/item-availability";
import {
  decodeIndicators,
  decodeIsNew,
  decodeSodiumIndicator,
  type IndicatorSettings,
} from "../item/indicators";
import type { DecodedMenuItem } from "./decoded-menu";
import { itemImage } from "./menu-images";

/** The data on which the display of dishes depends. */
export interface MenuSituation {
  appAttributes: AppAttributes | null | undefined;
  brandRules: BrandRules;
  indicatorSettings: IndicatorSettings;
  orderType: number | undefined;
  restaurant: SessionRestaurant | undefined;
  /**
   * The object and its start time can each be missing. It goes unchanged to the availability check
   * as the current pickup time.
   */
  pickupTime: { startTimeInMs?: number | null } | null | undefined;
  /**
   * Keyed by dish id. A dish that isn't sold out has no entry, so a lookup gives undefined rather
   * than false.
   */
  soldOutIds: Readonly<Record<string, true | undefined>>;
  favoriteIds: ReadonlySet<string | undefined>;
  suggestedIds: ReadonlySet<string>;
  isPriceHidden: boolean;
  /** If false, the top-level categories have no descriptions. */
  isDescribed: boolean;
}

export function decodeMenuItem(item: MenuItemRecord, situation: MenuSituation): DecodedMenuItem {
  const { appAttributes, brandRules, orderType, restaurant, isPriceHidden } = situation;
  const { advanceOrdering, specialInfoIcons } = item;
  // The result depends on the order type and restaurant as well as the dish, so it can differ from
  // `item.isAlcohol`.
  const { isAlcohol, toolTipMessage } = decodeIsAlcohol(
    item.isAlcohol,
    restaurant,
    item.alcoholSubClassification,
    orderType,
  );
  const { isUnavailable, unAvailableMessage } = findAvailability(item, situation);
  const hidesCalories = brandRules.getIfHideCaloriefDataOnMenuList();
  // The returned `isUnavailable` is also true for alcohol in a delivery order, while the check for
  // advance ordering gets the narrower value from `findAvailability`. Thus alcohol alone doesn't
  // make a dish look like one to order in advance. A hidden price blanks `displayPrice` but leaves
  // `price` in the result.
  return {
    id: item.id,
    name: item.name,
    code: item.id,
    nutritionalFDAMessage: hidesCalories ? undefined : item.nutritionalFDAMessage,
    isAlcohol,
    toolTipMessage,
    price: item.price,
    calorieCount: hidesCalories ? undefined : item.calories,
    imageUrl: itemImage(item, appAttributes)?.trim(),
    imgAltText: item.imgAltText,
    indicators: decodeIndicators(specialInfoIcons, situation.indicatorSettings),
    isFavourite: situation.favoriteIds.has(item.id),
    isUnavailable: isUnavailable || (isAlcohol && orderType === ORDER_TYPES.TOGO_DELIVERY),
    unAvailableMessage,
    isSuggested: situation.suggestedIds.has(item.id),
    isNew: decodeIsNew(specialInfoIcons),
    isDineInOnly: item.isDineInOnly,
    isBeverageItem:
      orderType === ORDER_TYPES.ORDER_AHEAD &&
      Boolean(item.isBeverageItem) &&
      (isAlcohol || !restaurant?.enableNABOrderAhead),
    isComplex: item.isComplex,
    slug: item.slug,
    breadCrumbSlug: item.breadCrumbSlug,
    isPriceHidden,
    isSimpleProduct: item.isSimpleProduct,
    sodiumIndicator: decodeSodiumIndicator(specialInfoIcons, situation.indicatorSettings),
    displayPrice: isPriceHidden || isFree(item) ? "" : item.formattedPrice,
    fields: item.fields,
    applicableOrderTypes: item.applicableOrderTypes,
    isBulkItem: item.isBulkItem,
    displayCalorie: item.displayCalorie,
    alcoholSubClassification: item.alcoholSubClassification,
    description: item.description,
    longDescription: item.longDescription,
    isAdvanceOrderingProduct: decodeIsAdvanceOrderingProduct(
      isUnavailable,
      unAvailableMessage,
      appAttributes?.configs.isAdvanceOrderingAllowed,
    ),
    productAvailableStartDate: advanceOrdering?.[0]?.startDate,
    winePairingIds: item.winePairingIds,
  };
}

/**
 * A sold-out id wins over the times: the dish is unavailable with an empty message, and its day
 * parts and advance ordering aren't looked at.
 */
const findAvailability = (
  { id, dayPartInfo, advanceOrdering }: MenuItemRecord,
  { soldOutIds, pickupTime }: MenuSituation,
) =>
  soldOutIds[id]
    ? { isUnavailable: true, unAvailableMessage: "" }
    : findMenuItemAvailibity({ dayPartInfo, advanceOrdering, currentPickupTime: pickupTime });

/**
 * Compares the rounded amount, so 0.004 counts as free and 0.01 doesn't. An undefined price
 * becomes "NaN" and isn't free, but null converts to 0 and is.
 */
const isFree = ({ price }: MenuItemRecord) => Number(price).toFixed(2) === "0.00";
