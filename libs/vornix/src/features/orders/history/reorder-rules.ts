import { action, computed, observableRef } from "mobx";
import type { Menu, MenuCategoryRecord } from "vornix/api/types/menu-types";
import type { CommerceItem, CommerceSubItem } from "vornix/api/types/order-types";
import type { SessionRestaurant } from "vornix/api/types/user-types";
import { DishRules } from "vornix/features/menu/dish-rules";
import { BrandRules } from "vornix/foundation/brand-rules";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { type ReorderItem, reorderItem } from "./reorder-items";

/**
 * The restaurant's setting that allows alcohol, by order type. Other order types always allow
 * alcohol.
 */
const alcoholPermissions: Readonly<Record<number, keyof SessionRestaurant>> = {
  [ORDER_TYPES.TOGO_PICKUP]: "isAlcoholAllowedForToGo",
  [ORDER_TYPES.TOGO_DELIVERY]: "alcoholForExternalDeliveryEnabled",
  [ORDER_TYPES.CATERING_DELIVERY]: "isAlcoholAllowedForDelivery",
};

const itemIds = (category: MenuCategoryRecord) => (category.menu ?? []).map(({ id }) => id);

/** Decides which items of a past order can be added to the current order. */
export class ReorderRules extends DishRules {
  @observableRef accessor _menuDetail: Menu | null = null;

  @action setMenuDetailData(menu: Menu | null) {
    this._menuDetail = menu;
  }

  /** Read for each item, so it stays cached even while nothing observes it. */
  @computed({ keepAlive: true }) get getMenuListAvailableItemIds(): string[] {
    return (this._menuDetail?.subCategories ?? []).flatMap((part) => [
      ...(part.menucategories ?? []).flatMap((category) => [
        ...itemIds(category),
        ...(category.menucategories ?? []).flatMap(itemIds),
      ]),
      ...itemIds(part),
    ]);
  }

  /** Despite its name, returns true if one of the chosen options is unavailable. */
  _isModifierAvailable(options?: CommerceSubItem[]): boolean | undefined {
    return options?.some(({ catalogRefId }) => this.checkSkuAvailibility(catalogRefId));
  }

  makeItemUnavailbeIfAlcohol(isAlcohol?: boolean): boolean {
    const { orderContext, restaurantDetails } = this.facts.session ?? {};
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
    const rules = new BrandRules(this.facts.appAttributes?.currentConceptCode);
    return options?.map(({ displayName, skuDisplayName, optionType }) => {
      const choice = rules.cartCustomizationName(skuDisplayName ?? "", optionType);
      return `${displayName} - ${choice}`;
    });
  }
}
