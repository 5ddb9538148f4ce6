/*
 * Models one size as the top of its choice tree: it reads its data from the menu record, builds
 * the groups below it and derives the chosen options and the total price from them. Selecting a
 * size first reaches up to the dish to clear the other sizes, then down to make the default
 * choices. The dish must therefore have stored its sizes before one is selected.
 */
import { action, computed, observableRef } from "mobx";
import { sumOfAmounts } from "vornix/api/services/payment-details";
import type { SkuDetail } from "vornix/api/types/menu-details-types";
import { actionWrite } from "vornix/core/action-write";
import { Choice } from "./choice";
import type { ConfigOption } from "./config-option";
import { groupsOf } from "./config-property";
import type { MenuItemDetail } from "./menu-item-detail";
import type { SKUInterface } from "./sku-interface";
import { snapshot } from "./snapshot";

/** A size or portion of a dish, with its groups of options. */
export class SKU extends Choice implements SKUInterface {
  @observableRef accessor _data!: SkuDetail;
  readonly depth = 0;
  readonly variant = undefined;

  constructor(
    record: SkuDetail,
    readonly _parent: MenuItemDetail,
  ) {
    super();
    // Has to follow `super()`, as the fields of this class are initialized only when that returns
    // and would overwrite a record loaded earlier.
    this.setRawMenuBean(record);
  }

  @action setRawMenuBean(record: SkuDetail) {
    this._data = record;
    this.processConfigPropertyEntries();
  }

  @action processConfigPropertyEntries() {
    this._configProperties = groupsOf(this._data.configurationProperty, this);
  }

  // Data from the menu

  get optionId() {
    return this._data.id;
  }

  get selectedId() {
    return this.optionId;
  }

  get displayName() {
    return this._data.displayName;
  }

  get heading() {
    return this.displayName;
  }

  get description() {
    return this._data.description;
  }

  get optionName() {
    return this.description;
  }

  get price() {
    return this._data.price.value;
  }

  get displayPrice() {
    return this._data.price.formattedPrice;
  }

  get isCollapsible() {
    return this._data.configs?.isCollapsible;
  }

  get isAlcohol() {
    return this._data.configs?.isAlcohol;
  }

  get alcoholSubClassification() {
    return this._data.alcoholSubClassification;
  }

  get isFoodItem() {
    return this._data.configs?.isFoodItem;
  }

  get isBeverageItem() {
    return this._data.configs?.isBeverageItem;
  }

  get winePairingIds() {
    return this._data.winePairingIds;
  }

  get nutritionalInfo() {
    return this._data.nutritionalInfo;
  }

  get isMultiSelect() {
    // For a size this only says that there is at least one group below it.
    return Boolean(this.options?.length);
  }

  get isMandatory() {
    return this._parent.isComplex;
  }

  // Selection

  get selected() {
    return this._selected;
  }

  /** Selecting a size deselects the others. */
  @actionWrite set selected(isSelected: boolean) {
    if (isSelected) {
      // Passing its own id spares this size, so selecting it again keeps the guest's choices.
      this._parent.clearTree([this.optionId]);
      // Nothing else in this branch sets `_selected`, so the inherited method also has to mark the
      // size itself.
      this.makeRecursiveDefaultSelections();
    } else {
      // The choices below keep their marks and merely stop counting, because
      // `selectedConfigOptions` is empty for a deselected size.
      this._selected = false;
    }
  }

  @computed get selectedConfigOptions(): ConfigOption[] {
    if (!this.selected) return [];
    return (this.options ?? []).flatMap((group) => group.selectedConfigOptions);
  }

  @computed get itemTotalPrice(): number {
    // A size for 10 with options for 0.1 and 0.2 comes to 10.3.
    return sumOfAmounts(this.price, this.selectedConfigOptionsPrice);
  }

  get pretty(): object {
    const values = snapshot(this, [
      "isInValid",
      "selected",
      "optionId",
      "optionName",
      "isMultiSelect",
      "isMandatory",
      "selectedId",
      "displayName",
      "price",
      "displayPrice",
      "description",
      "depth",
      "floor",
    ]);
    return { ...values, properties: this.options?.map(({ pretty }) => pretty) };
  }
}
