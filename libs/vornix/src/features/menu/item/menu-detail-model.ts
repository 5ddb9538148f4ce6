import { computed } from "mobx";
import type { Indicator } from "vornix/api/types/menu-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import type { DecodedMenuItem } from "../listing/decoded-menu";
import type { OrderFacts } from "../order-facts";
import { decodeIndicators, decodeIsNew, decodeSodiumIndicator } from "./indicators";
import { ItemOptions } from "./item-options";
import type { MenuDetailModelInterface } from "./menu-detail-model-interface";
import type { MenuItemDetail } from "./menu-item-detail";
import { findMissingChoice } from "./missing-choice";
import type { MenuItemView, SelectedSkuView, SkuView } from "./views";

/**
 * The dish that the guest is customizing. Dish pages share an instance. The quick-add sheet and the
 * cart's sheet have their own.
 *
 * The base classes contain the view data of the options (`ItemOptions`), the guest's choices
 * (`ItemSelection`), the rules (`ItemRules`) and the state (`ItemPage`).
 */
export class MenuDetailModel extends ItemOptions implements MenuDetailModelInterface {
  constructor(
    readonly platformUtil: PlatformUtil,
    readonly isEditMode = false,
    facts?: OrderFacts,
  ) {
    super(facts);
  }

  // The dish

  @computed get menuItem(): Partial<MenuItemView> {
    return this.itemOnMenu ? { ...this.itemOnMenu, price: this.menuDetailsItemTotalPrice } : {};
  }

  /** The dish's data except `price`, which depends on the guest's choices. */
  @computed private get itemOnMenu(): Omit<MenuItemView, "price"> | null {
    const item = this.selectedMenuItemDetail;
    if (!item) return null;
    return {
      id: item.id,
      code: item.id,
      isComplex: item.isComplex,
      name: item.name,
      description: item.description,
      longDescription: item.longDescription,
      seoMetaDescription: item.seoMetaDescription,
      calorieCount: item.calories,
      imageUrl: this.getImageUrl(item.imageURL),
      imgAltText: item.name,
      isDineInOnly: item.isDineInOnly,
      isFavourite: false,
      isNew: this.decodeIsNew(item.indicators),
      isSuggested: false,
      ...this.availabilityOf(item),
      productAvailableStartDate: item.advacedOrderingInfo?.[0]?.startDate,
      slug: "",
      breadCrumbSlug: this.findBreadCrumbSlug(item.id),
      displayPrice: this.decodeIfDisplayPrice(item.price) ? item.displayPrice : "",
      isPriceHidden: this.isPriceHidden,
      indicators: this.decodeIndicators(item.indicators),
      sodiumIndicator: this.decodeSodiumIndicator(item.indicators),
      legalDisclaimer: item.legalDisclaimer,
      winePairingIds: item.winePairingIds,
    };
  }

  /**
   * Returns the slugs of the categories in which the guest found the dish, or else those of the
   * dish's entry in the menu.
   */
  findBreadCrumbSlug(id: string) {
    const known = this.menulistMap.get(id)?.breadCrumbSlug;
    const isOnWay = this._menulists?.some(
      (item) => item.id === id && item.breadCrumbSlug === this.selectedItemSlug,
    );
    return (known && !isOnWay ? known : this.selectedItemSlug) || "";
  }

  private availabilityOf(item: MenuItemDetail) {
    const { isUnavailable, unAvailableMessage } = this.checkMenuItemAvailibility(
      item.id,
      item.dayPartInfo,
      item.advacedOrderingInfo,
    );
    const holdsAlcohol = item.options.some(({ isAlcohol }) => isAlcohol);
    const alcohol = this._decodeIsAlcohol(holdsAlcohol, item.alcoholSubClassification);
    return {
      ...alcohol,
      isUnavailable: isUnavailable || (alcohol.isAlcohol && this.isTogoDeliveryOrder),
      unAvailableMessage,
      isAdvanceOrderingProduct: this._decodeIsAdvanceOrderingProduct(
        isUnavailable,
        unAvailableMessage,
      ),
    };
  }

  decodeIndicators(indicators: readonly Indicator[] | undefined) {
    return decodeIndicators(indicators, this.indicatorSettings);
  }

  decodeSodiumIndicator(indicators: readonly Indicator[] | undefined) {
    return decodeSodiumIndicator(indicators, this.indicatorSettings);
  }

  decodeIsNew(indicators: readonly Indicator[] | undefined) {
    return decodeIsNew(indicators);
  }

  @computed get nutritionalInfo() {
    const sizes = this.selectedMenuItemDetail?.options ?? [];
    return sizes.flatMap(({ nutritionalInfo }) => nutritionalInfo ?? []).filter(Boolean);
  }

  /** Recommended dishes that are on the menu and available. */
  @computed get recommendations(): DecodedMenuItem[] {
    return (this._recommendationsList ?? [])
      .flatMap(({ id }) => this.menulistMap.get(id) ?? [])
      .filter(({ isUnavailable }) => !isUnavailable)
      .slice(0, Number(this.configs?.productDetailsSmartRecThreshold));
  }

  // Sizes and their groups

  @computed get menuItemSkus(): SkuView[] {
    return (this.selectedMenuItemDetail?.options ?? []).map((size) => {
      const { isAlcohol } = this._decodeIsAlcohol(size.isAlcohol, size.alcoholSubClassification);
      return {
        id: size.optionId,
        name: size.displayName,
        price: size.price,
        displayPrice: size.displayPrice,
        isSelected: size.selected,
        isBeverageItem: this._checkSkuIsBeverageItem(size.isBeverageItem, isAlcohol),
        isUnavailable: this.checkSkuAvailibility(size.optionId),
      };
    });
  }

  /** True if every size has to be ordered from the server at the table. */
  get disableAddForIsBeverageItem() {
    return this.menuItemSkus.every(({ isBeverageItem }) => isBeverageItem);
  }

  @computed get menuItemSku(): Partial<SelectedSkuView> {
    const size = this.selectedMenuItemDetail?.selectedSKU;
    if (!size) return {};
    return {
      id: size.optionId,
      code: size.optionId,
      name: size.displayName,
      description: size.description,
      price: size.price,
      properties: this._getProperties(size.options ?? []),
    };
  }

  get showPrice() {
    return Boolean(this.menuItemSku.id);
  }

  /** Returns the id of the first group with an error for a missing choice. */
  firstInvalidProperty() {
    return findMissingChoice(this.menuItemSku.properties)?.id;
  }
}
