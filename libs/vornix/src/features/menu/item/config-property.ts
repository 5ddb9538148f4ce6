import { action, computed, observable, observableRef } from "mobx";
import type { PropertyDetail } from "vornix/api/types/menu-details-types";
import { IRenderingOption as ManyChoices } from "vornix/api/types/menu-types";
import type { Choice } from "./choice";
import { ConfigOption } from "./config-option";
import type { ConfigPropertyInterface } from "./config-property-interface";
import { findOption, priceOf } from "./options-within";
import { snapshot } from "./snapshot";
import { variantOfProperty } from "./variants";

/** Creates the groups of a size or an option. Leaves out groups without options. */
export const groupsOf = (records: PropertyDetail[] | undefined, parent: Choice) =>
  records?.map((record) => new ConfigProperty(record, parent)).filter(({ isEmpty }) => !isEmpty);

/** A group of options of a dish, such as its sauces or sides. */
export class ConfigProperty implements ConfigPropertyInterface {
  @observableRef accessor _propertyBean!: PropertyDetail;
  @observableRef accessor _configOptions: ConfigOption[] | undefined;
  /** If true, a missing choice shows as an error. */
  @observable accessor _isDirty = false;

  constructor(
    record: PropertyDetail,
    readonly _parent: Choice,
  ) {
    this.setRawPropertyBean(record);
  }

  @action setRawPropertyBean(record: PropertyDetail) {
    this._propertyBean = record;
    this.processConfigOptionEntries();
  }

  @action processConfigOptionEntries() {
    this._configOptions = this._propertyBean.configurationOption?.map(
      (record) => new ConfigOption(record, this),
    );
  }

  // Data from the menu

  get optionId() {
    return this._propertyBean.propertyId;
  }

  get heading() {
    return this._propertyBean.heading;
  }

  get optionName() {
    return this.heading;
  }

  get displayName() {
    return this._propertyBean.displayName;
  }

  get adminDisplayName() {
    return this._propertyBean.adminDisplayName;
  }

  get description() {
    return this._propertyBean.description;
  }

  get renderingOption() {
    return this._propertyBean.renderingOption;
  }

  get defaultSelectedConfigOption() {
    return this._propertyBean.defaultSelectedConfigOption;
  }

  get isMandatory() {
    return Boolean(this._propertyBean.configs?.isMandatory);
  }

  get isCollapsible() {
    return Boolean(this._propertyBean.configs?.isCollapsible);
  }

  get isMultiSelect() {
    return this.renderingOption === ManyChoices.CHECK_BOX;
  }

  // Tree and display

  get options() {
    return this._configOptions;
  }

  get isEmpty() {
    return !this.options?.length;
  }

  get depth(): number {
    return this._parent.depth + 1;
  }

  @computed get floor(): number {
    return 1 + Math.max(0, ...(this.options ?? []).map(({ floor }) => floor));
  }

  @computed get isAlcohol(): boolean {
    return Boolean(this.options?.some(({ isAlcohol }) => isAlcohol));
  }

  @computed get variant() {
    return variantOfProperty(this);
  }

  get parentOptionVariant() {
    return this._parent.variant;
  }

  // Selection

  get isDirty() {
    return this._isDirty;
  }

  @computed get selected(): boolean {
    return Boolean(this.options?.some(({ selected }) => selected));
  }

  /** Whether a missing choice in this group shows as an error. Ignores the groups further down. */
  @computed get isInValid(): boolean {
    return this.isMandatory && this.isDirty && this._parent.selected && !this.selected;
  }

  @computed get selectedConfigOptions(): ConfigOption[] {
    return (this.options ?? []).flatMap(({ selectedConfigOptions }) => selectedConfigOptions);
  }

  @computed get selectedIds(): string[] {
    return this.selectedConfigOptions.map(({ selectedId }) => selectedId);
  }

  @computed get selectedConfigOptionsPrice(): number {
    return priceOf(this.selectedConfigOptions);
  }

  /** Whether a choice is mandatory, but there is only one option. */
  get hasNoAlternative() {
    return this.isMandatory && this.options?.length === 1;
  }

  /** Whether the group's only option can't be deselected. */
  get isForced() {
    return this.hasNoAlternative && !this.isMultiSelect;
  }

  @action clearTree(keptOptionIds: readonly string[] = []) {
    for (const option of this.options ?? []) {
      if (!keptOptionIds.includes(option.optionId)) option.clearTree();
    }
  }

  /**
   * Selects the default option, if any, unless one is selected. A forced option is selected again
   * in any case, to restore the defaults below it.
   */
  @action makeRecursiveDefaultSelections() {
    if (this.selected && !this.isForced) return;
    const [first] = this.options ?? [];
    const suggested =
      this.defaultSelectedConfigOption || (this.hasNoAlternative ? first.optionId : undefined);
    for (const option of this.options ?? []) {
      if (option.optionId === suggested) option.makeRecursiveDefaultSelections();
    }
  }

  @action setIsDirty(isDirty: boolean, isRecursive = false) {
    this._isDirty = isDirty;
    if (!isRecursive) return;
    for (const option of this.options ?? []) {
      if (!option.selected) continue;
      for (const group of option.options ?? []) group.setIsDirty(isDirty, true);
    }
  }

  // Others

  findConfigOptionById(id: string): ConfigOption | null {
    return findOption([this], "optionId", id);
  }

  findConfigOptionBySelectedId(id: string): ConfigOption | null {
    return findOption([this], "selectedId", id);
  }

  findSelectionTreeForOptionBySelectedId(id: string): Choice[] {
    return (this.options ?? []).flatMap((option) =>
      option.findSelectionTreeForOptionBySelectedId(id),
    );
  }

  /**
   * Creates the groups below an option. This is a method, because `config-option.ts` can't import
   * this file without a circular import.
   */
  groupsBelow(option: ConfigOption, records: PropertyDetail[] | undefined) {
    return groupsOf(records, option);
  }

  get pretty(): object {
    const values = snapshot(this, [
      "isInValid",
      "optionId",
      "selected",
      "optionName",
      "renderingOption",
      "isMultiSelect",
      "isMandatory",
      "isCollapsible",
      "defaultSelectedConfigOption",
      "displayName",
      "description",
      "depth",
      "floor",
      "variant",
    ]);
    return { ...values, options: this.options?.map(({ pretty }) => pretty) };
  }
}
