/*
 * Turns a dish record into a tree of choices and answers questions about the guest's current
 * selection. Loading runs top down: the record is stored, each priced size becomes a `SKU` that
 * builds its own groups, and then one size may be selected. The selection itself lives in the
 * `SKU` objects, and validity, total price and alcohol data are read through `selectedSKU`.
 */
import { action, computed, observableRef } from "mobx";
import type { ProductDetail } from "vornix/api/types/menu-details-types";
import type { MenuItemDetailInterface } from "./menu-item-detail-interface";
import { SKU } from "./sku";
import { snapshot } from "./snapshot";

/**
 * A dish and the tree of its choices: sizes (`SKU`) have groups of options (`ConfigProperty`), and
 * options (`ConfigOption`) can have groups of their own.
 */
export class MenuItemDetail implements MenuItemDetailInterface {
  @observableRef accessor _data!: ProductDetail;
  @observableRef accessor _skus: SKU[] = [];

  constructor(record: ProductDetail) {
    this.setRawMenuDetailAPIResponse(record);
  }

  /**
   * Also works on a dish in use, but the guest's choices are then lost, since they belong to the
   * old `SKU` objects.
   */
  @action setRawMenuDetailAPIResponse(record: ProductDetail) {
    this._data = record;
    this.processSKUEntries();
  }

  @action processSKUEntries() {
    // The sizes must be stored before one is selected, because selecting calls back into
    // `clearTree`, which walks this list.
    this._skus = this.filteredMenuSkuBeansWithoutPrice.map((record) => new SKU(record, this));
    const suggested = this._skus.find(({ optionId }) => optionId === this.defaultSelectedSku);
    // A default that is unknown or has no price falls through to a lone size. With prices 8 and 0
    // and the second as default, only the first remains and is taken.
    const size = suggested ?? (this._skus.length === 1 ? this._skus[0] : undefined);
    if (size) size.selected = true;
  }

  /** Despite the name, these are the sizes with a price. */
  get filteredMenuSkuBeansWithoutPrice() {
    // A price of 0 is dropped just like a missing one.
    return this._data.skus.filter(({ price }) => price.value);
  }

  // The dish's data

  get id() {
    return this._data.id;
  }

  get menuId() {
    return this.id;
  }

  get name() {
    return this._data.displayName;
  }

  get description() {
    return this._data.description;
  }

  get longDescription() {
    return this._data.longDescription;
  }

  get seoMetaDescription() {
    return this._data.seoMetaDescription;
  }

  get legalDisclaimer() {
    return this._data.legalDisclaimer;
  }

  get keywords() {
    return this._data.keywords;
  }

  get imageURL() {
    return this._data.media?.largeImage?.url;
  }

  get mobileAppLargeImage() {
    return this.imageURL;
  }

  get mobileAppSmallImage() {
    return this._data.media?.smallImage?.url;
  }

  get price() {
    return this._data.price?.value;
  }

  get displayPrice() {
    return this._data.price?.formattedPrice;
  }

  get calories() {
    return this._data.nutrition?.fdaMessage;
  }

  get indicators() {
    return this._data.indicators;
  }

  get dayPartInfo() {
    return this._data.dayPartInfo;
  }

  get advacedOrderingInfo() {
    return this._data.advanceOrdering;
  }

  get defaultSelectedSku() {
    return this._data.configs?.defaultSelectedSku;
  }

  get isToGo() {
    return this._data.configs?.isToGoEnabled;
  }

  get isDineInOnly() {
    return !this.isToGo;
  }

  get displayItemInstruction() {
    return this._data.displayItemInstruction;
  }

  get isDisplayCourseForOrderAhead() {
    return this._data.configs?.displayCourseForOrderAhead;
  }

  get defaultCourse() {
    return this._data.course?.defaultCourse;
  }

  get alternateCourse() {
    return this._data.course?.alternateCourse;
  }

  // Sizes and choices

  get options() {
    return this._skus;
  }

  /** True if the dish has a size with a price. */
  get isComplex() {
    return this.options.length > 0;
  }

  get isMultiSku() {
    // Counts the record's sizes, including those without a price, so it can be true while
    // `options` holds one size or none.
    return this._data.skus.length > 1;
  }

  get winePairingIds() {
    return this.options[0]?.winePairingIds;
  }

  @computed get selectedSKU(): SKU | null {
    // Anything but exactly one selected size gives null, so callers never get an arbitrary pick.
    const selected = this.options.filter((size) => size.selected);
    return selected.length === 1 ? selected[0] : null;
  }

  get isAlcohol() {
    return this.selectedSKU?.isAlcohol;
  }

  get alcoholSubClassification() {
    return this.selectedSKU?.alcoholSubClassification;
  }

  get isInValid() {
    return this.selectedSKU?.isInValid ?? true;
  }

  get itemTotalPrice() {
    return this.selectedSKU?.itemTotalPrice ?? this.price;
  }

  findSKU(id: string): SKU | null {
    // Takes the last match if several sizes share the id.
    return this.options.filter(({ optionId }) => optionId === id).at(-1) ?? null;
  }

  findSelectionTreeForOptionBySelectedId(id: string) {
    // Searches every size, selected or not. An id found below two sizes gives both paths, one
    // after the other.
    return this.options.flatMap((size) => size.findSelectionTreeForOptionBySelectedId(id));
  }

  @action clearTree(keptSkuIds: readonly string[] = []) {
    for (const size of this.options) {
      // Without an argument every size is cleared. A size being selected passes its own id to keep
      // its choices.
      if (!keptSkuIds.includes(size.optionId)) size.clearTree();
    }
  }

  /** Makes missing choices show as errors. */
  @action markDirty() {
    // Does nothing while no size is selected, when `isInValid` is true anyway.
    for (const group of this.selectedSKU?.options ?? []) group.setIsDirty(true, true);
  }

  get pretty(): object {
    const values = snapshot(this, [
      "isInValid",
      "isMultiSku",
      "id",
      "name",
      "displayPrice",
      "price",
      "defaultSelectedSku",
      "description",
      "isToGo",
      "isComplex",
    ]);
    return { ...values, sku: this.selectedSKU?.pretty ?? null };
  }
}
