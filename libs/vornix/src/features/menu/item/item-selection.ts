import { action, actionBound, computed } from "mobx";
import { sumOfAmounts } from "vornix/api/services/payment-details";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";
import { ItemRules } from "./item-rules";
import { optionsWithin } from "./options-within";

interface ItemChoices {
  size?: string;
  options: readonly string[];
  quantity: number;
  specialInstructions: string;
  isItemCourseSwitched: boolean;
}

/** The guest's choices for a dish. */
export abstract class ItemSelection extends ItemRules {
  private get selectedSKU() {
    return this.selectedMenuItemDetail?.selectedSKU;
  }

  get selectedProductId() {
    return this.selectedMenuItemDetail?.id;
  }

  get selectedSkuId() {
    return this.selectedSKU?.optionId;
  }

  @computed get selectedIds(): string[] {
    return this.selectedSKU?.selectedIds.filter(Boolean) ?? [];
  }

  /** False without a size, or if a top-level group marked as dirty lacks a mandatory choice. */
  get isValid() {
    return !(this.selectedMenuItemDetail?.isInValid ?? true);
  }

  @computed get menuDetailsItemTotalPrice() {
    return sumOfAmounts(Number(this.selectedMenuItemDetail?.itemTotalPrice ?? 0) * this.quantity);
  }

  @actionBound selectSKU(id: string) {
    const size = this.selectedMenuItemDetail?.findSKU(id);
    if (!size) throw new Error(`The dish has no size ${id}`);
    size.selected = true;
  }

  /**
   * Selecting an option also selects the available "Confirm" options below it, unless `skipConfirm`
   * is set.
   */
  @actionBound selectOptionBySelectedId(id: string, isSelected: boolean, skipConfirm = false) {
    const option = this.selectedSKU?.findConfigOptionBySelectedId(id);
    if (!option) throw new Error(`The chosen size has no option ${id}`);
    option.selected = isSelected;
    option.propertyDirty = isSelected;
    if (!isSelected) this.unselectChildProperty(option.options);
    else if (!skipConfirm) this.makeSelectionConfirmTypeOption(option);
  }

  /** Selects a size with these options. The menu's defaults remain only in mandatory groups. */
  @action choose(size: string, options: readonly string[]) {
    this.selectSKU(size);
    for (const id of options) this.selectOptionBySelectedId(id, true, true);
    this.keepOnlySelected(options);
  }

  get choices(): ItemChoices {
    const { selectedSkuId: size, selectedIds: options } = this;
    const { quantity, specialInstructions, isItemCourseSwitched } = this;
    return { size, options, quantity, specialInstructions, isItemCourseSwitched };
  }

  /**
   * Restores the guest's choices after the dish has reloaded. Sold-out options stay chosen until
   * `dropSoldOutOptions`, so that no suggestion of the menu takes their place.
   */
  @action restoreChoices({ size = "", options, ...choices }: ItemChoices) {
    this.quantity = choices.quantity;
    this.specialInstructions = choices.specialInstructions;
    this.setIsItemCourseSwitched(choices.isItemCourseSwitched);
    const sku = this.selectedMenuItemDetail?.findSKU(size);
    const isOffered = (id: string) => Boolean(sku?.findConfigOptionBySelectedId(id));
    if (sku) this.choose(size, options.filter(isOffered));
  }

  /**
   * Deselects sold-out options, and returns their names, or "" if there are none. The menu may have
   * suggested them. "No Onions" stays, because the guest may be allergic.
   */
  @action dropSoldOutOptions() {
    const isSoldOut = ({ optionId, optionType }: ConfigOption) =>
      optionType?.toLowerCase() !== "no" && this.checkSkuAvailibility(optionId);
    const soldOut = (this.selectedSKU?.selectedConfigOptions ?? []).filter(isSoldOut);
    for (const option of soldOut) option.selected = false;
    const dropped = soldOut.filter(({ selected }) => !selected);
    return this.brandRules.getSelectedOptionDescription(dropped) ?? "";
  }

  @action makeSelectionConfirmTypeOption(option: ConfigOption) {
    for (const below of optionsWithin(option.options)) {
      if (below.optionType === "Confirm" && !this.checkSkuAvailibility(below.optionId)) {
        below.selected = true;
      }
    }
  }

  @action unselectChildProperty(properties: readonly ConfigProperty[] | undefined) {
    for (const option of optionsWithin(properties)) option.selected = false;
  }

  /**
   * Deselects all options except the given ones. A mandatory group that contains none of the given
   * options keeps its selection.
   */
  @action keepOnlySelected(selectedIds: readonly string[]) {
    const isKept = ({ selectedId }: ConfigOption) => selectedIds.includes(selectedId);
    const visit = ({ isMandatory, options = [] }: ConfigProperty) => {
      const keepsSuggestion = isMandatory && !options.some(isKept);
      for (const option of options) {
        if (!keepsSuggestion && !isKept(option)) option.selected = false;
        option.options?.forEach(visit);
      }
    };
    this.selectedSKU?.options?.forEach(visit);
  }
}
