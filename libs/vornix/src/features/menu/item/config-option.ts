import { action, computed, observableRef } from "mobx";
import type { OptionDetail } from "vornix/api/types/menu-details-types";
import { actionWrite } from "vornix/core/action-write";
import { Choice } from "./choice";
import type { ConfigOptionInterface } from "./config-option-interface";
import type { ConfigProperty } from "./config-property";
import { snapshot } from "./snapshot";
import { variantOfOption } from "./variants";

/** One option of a group, such as a sauce, a side, or something to leave out. */
export class ConfigOption extends Choice implements ConfigOptionInterface {
  @observableRef accessor _skuBean!: OptionDetail;

  constructor(
    record: OptionDetail,
    readonly _parent: ConfigProperty,
  ) {
    super();
    this.setRawSkuBean(record);
  }

  @action setRawSkuBean(record: OptionDetail) {
    this._skuBean = record;
    this.processConfigPropertyEntries();
  }

  @action processConfigPropertyEntries() {
    this._configProperties = this._parent.groupsBelow(this, this._skuBean.configurationProperty);
  }

  // Data from the menu

  get optionId() {
    return this._skuBean.configOptionId;
  }

  /** The cart identifies the choice by this id. */
  get selectedId() {
    return this._skuBean.newSelectedId;
  }

  get optionType() {
    return this._skuBean.optionType;
  }

  get displayName() {
    return this._skuBean.displayName;
  }

  get name() {
    return this.displayName;
  }

  get optionName() {
    return this.displayName;
  }

  get heading() {
    return this.displayName;
  }

  get skuDisplayName() {
    return this.displayName;
  }

  get description() {
    return this._skuBean.description;
  }

  get selectionDisplayName() {
    return this._skuBean.longDescription;
  }

  get price() {
    return this._skuBean.price?.value;
  }

  get displayPrice() {
    return this.price === 0 ? "" : this._skuBean.price?.formattedPrice;
  }

  get mobileAppSmallImage() {
    return this._skuBean.media?.smallImage?.url;
  }

  get mobileAppLargeImage() {
    return this._skuBean.media?.largeImage?.url;
  }

  get thumbnailImage() {
    return this._skuBean.media?.thumbnailImage?.url;
  }

  get isFoodItem() {
    return this._skuBean.configs?.isFoodItem;
  }

  get isAlcohol() {
    return this._skuBean.configs?.isAlcohol;
  }

  get isBeverageItem() {
    return this._skuBean.configs?.isBeverageItem;
  }

  get alcoholSubClassification() {
    return this._skuBean.alcoholSubClassification;
  }

  // Tree and display

  get parent() {
    return this._parent;
  }

  get depth(): number {
    return this.parent.depth + 1;
  }

  @computed get variant() {
    return variantOfOption(this);
  }

  get makeOptionsAsListWithCarousels(): boolean {
    return Boolean(this.parent.options?.some(({ options }) => options && options.length > 1));
  }

  // Selection

  get selected() {
    return this._selected;
  }

  /** Deselecting leaves the choices below selected, but they no longer count. */
  @actionWrite set selected(isSelected: boolean) {
    if (isSelected) {
      if (!this.parent.isMultiSelect) this.parent.clearTree([this.optionId]);
      this.makeRecursiveDefaultSelections();
    } else if (!this.parent.isForced) {
      this._selected = false;
    }
  }

  @computed get selectedConfigOptions(): ConfigOption[] {
    if (!this.selected) return [];
    const below = (this.options ?? []).flatMap((group) => group.selectedConfigOptions);
    return [this, ...below];
  }

  /**
   * Always marks the option's group as dirty. Writing false also removes the mark from the groups
   * below the group's selected options.
   */
  @actionWrite set propertyDirty(isDirty: boolean) {
    if (!isDirty) this.parent.setIsDirty(false, true);
    this.parent.setIsDirty(true);
  }

  get pretty(): object {
    const values = snapshot(this, [
      "isInValid",
      "selected",
      "optionId",
      "displayName",
      "name",
      "price",
      "displayPrice",
      "selectedId",
      "optionType",
      "description",
      "depth",
      "floor",
      "variant",
    ]);
    return { ...values, properties: this.options?.map(({ pretty }) => pretty) };
  }
}
