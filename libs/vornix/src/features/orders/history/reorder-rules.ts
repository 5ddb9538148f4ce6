import { action, computed, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Menu, MenuCategoryRecord, UnavailableItemsData } from "vornix/api/types/menu-types";
import type { CommerceItem, CommerceSubItem } from "vornix/api/types/order-types";
import type { SessionDetails, SessionRestaurant } from "vornix/api/types/user-types";
import { BrandRules } from "vornix/foundation/brand-rules";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { findMenuItemAvailibity, pickupOrNow } from "vornix/foundation/ordering/item-availability";
import { type ReorderItem, reorderItem } from "./reorder-items";

type PickupTime = { startTimeInMs?: number } | null | undefined;

/** What a restaurant has to permit for an order with alcohol; other types of order may have it. */
const alcoholPermissions: Readonly<Record<number, keyof SessionRestaurant>> = {
  [ORDER_TYPES.TOGO_PICKUP]: "isAlcoholAllowedForToGo",
  [ORDER_TYPES.TOGO_DELIVERY]: "alcoholForExternalDeliveryEnabled",
  [ORDER_TYPES.CATERING_DELIVERY]: "isAlcoholAllowedForDelivery",
};

const itemIds = (category: MenuCategoryRecord) => (category.menu ?? []).map(({ id }) => id);

/** Which items of a past order the chosen restaurant can make again, for the order in hand. */
export class ReorderRules {
  @observableRef accessor _sessionDetails: SessionDetails | null = null;
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;
  @observableRef accessor _menuDetail: Menu | null = null;
  @observableRef accessor _unavailableItems: UnavailableItemsData | null = null;
  @observableRef accessor _currentPickupTime: PickupTime = null;

  @action setSessionDetails(details: SessionDetails | null) {
    this._sessionDetails = details;
  }

  @action setAppAttributesData(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  @action setMenuDetailData(menu: Menu | null) {
    this._menuDetail = menu;
  }

  @action setUnavailableItemsData(items: UnavailableItemsData | null) {
    this._unavailableItems = items;
  }

  @action setPickupTimeData(slot: PickupTime) {
    this._currentPickupTime = slot;
  }

  get unavailableProducts(): Readonly<Record<string, true>> {
    return this._unavailableItems?.productsMap ?? {};
  }

  get unavailableModifiers(): Readonly<Record<string, true>> {
    return this._unavailableItems?.modifiersMap ?? {};
  }

  /** Kept from one item to the next, also while no screen watches. */
  @computed({ keepAlive: true }) get getMenuListAvailableItemIds(): string[] {
    return (this._menuDetail?.subCategories ?? []).flatMap((part) => [
      ...(part.menucategories ?? []).flatMap((category) => [
        ...itemIds(category),
        ...(category.menucategories ?? []).flatMap(itemIds),
      ]),
      ...itemIds(part),
    ]);
  }

  checkMenuItemAvailibility(
    productId: string,
    dayPartInfo: CommerceItem["dayPartInfo"],
    advanceOrdering: CommerceItem["advanceOrdering"],
  ) {
    if (this.unavailableProducts[productId] === true) {
      return { isUnavailable: true, unAvailableMessage: "" };
    }
    const restaurant = this._sessionDetails?.restaurantDetails;
    const currentPickupTime = pickupOrNow(this._currentPickupTime, restaurant);
    return findMenuItemAvailibity({ dayPartInfo, advanceOrdering, currentPickupTime });
  }

  /** The restaurant has run out of the size or the option. */
  checkSkuAvailibility(skuId?: string): boolean {
    return this.unavailableModifiers[String(skuId)] === true;
  }

  /** One of the chosen options can't be had. */
  _isModifierAvailable(options?: CommerceSubItem[]): boolean | undefined {
    return options?.some(({ catalogRefId }) => this.checkSkuAvailibility(catalogRefId));
  }

  makeItemUnavailbeIfAlcohol(isAlcohol?: boolean): boolean {
    const { orderContext, restaurantDetails } = this._sessionDetails ?? {};
    const permission = alcoholPermissions[orderContext?.orderTypeValue ?? -1];
    return Boolean(isAlcohol && permission && restaurantDetails?.[permission] !== true);
  }

  protected canBeReordered(item: CommerceItem): boolean {
    const { productId, dayPartInfo, advanceOrdering, subItem, isAlcohol } = item;
    return (
      !this.checkMenuItemAvailibility(productId, dayPartInfo, advanceOrdering).isUnavailable &&
      !this._isModifierAvailable(subItem) &&
      this.getMenuListAvailableItemIds.includes(productId) &&
      !this.makeItemUnavailbeIfAlcohol(isAlcohol)
    );
  }

  _isOrderUnAvailable(items?: ReorderItem[]): boolean {
    const isRefused = ({ isAvailable, isAlcohol }: ReorderItem) =>
      !isAvailable || this.makeItemUnavailbeIfAlcohol(isAlcohol);
    return items?.every(isRefused) ?? false;
  }

  _decodeOrderHistoryItems(items: CommerceItem[]): ReorderItem[];
  _decodeOrderHistoryItems(items?: CommerceItem[]): ReorderItem[] | undefined;
  _decodeOrderHistoryItems(items?: CommerceItem[]): ReorderItem[] | undefined {
    return items?.map((item) => {
      const options = this._decodeOrderHistorySubItems(item.subItem);
      return reorderItem(item, options, this.canBeReordered(item));
    });
  }

  _decodeOrderHistorySubItems(options?: CommerceSubItem[]): string[] | undefined {
    const rules = new BrandRules(this._appAttributes?.currentConceptCode);
    return options?.map(({ displayName, skuDisplayName, optionType }) => {
      const choice = rules.cartCustomizationName(skuDisplayName ?? "", optionType);
      return `${displayName} - ${choice}`;
    });
  }
}
