import { computedPer } from "./computed-per";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";
import { ItemSelection } from "./item-selection";
import type { ConfigOptionView, ConfigPropertyViewData } from "./views";

export interface OptionsOfGroup {
  options: readonly ConfigOption[];
  level: number;
  showImage: boolean;
  isMandatory: boolean;
}

/** The words after the number of a group's selected options, as in "2 Added", by option type. */
const countedTypes: Readonly<Record<string, string>> = {
  No: "Removed",
  All: "Added",
  Confirm: "Added",
};

/** Returns "choice" from an id such as "group:choice". Several groups can offer the same choice. */
const choiceIn = (selectedId: string) => selectedId.split(":")[1];

/**
 * The view data of a dish's groups and options. Each record is a separate computed value, so that
 * selecting an option usually recomputes few of them.
 */
export abstract class ItemOptions extends ItemSelection {
  _getProperties(groups: readonly ConfigProperty[], level = 1): readonly ConfigPropertyViewData[] {
    const records = groups.map((group, index) => this.propertyView(group, level, index + 1));
    return level === 1 ? this.numberSteps(records) : records;
  }

  /** Numbers the groups as steps. If the dish has several sizes, choosing a size is step 1. */
  private numberSteps(records: readonly ConfigPropertyViewData[]) {
    const hasSizes = (this.selectedMenuItemDetail?.options.length ?? 0) > 1;
    return this.brandRules
      .getFilteredOutRedundantOptions(records.filter(({ options }) => options.length > 0))
      .map((record, index) => this.withStep(record, index + (hasSizes ? 2 : 1)));
  }

  private readonly withStep = computedPer((record: ConfigPropertyViewData, stepNumber: number) =>
    record.stepNumber === stepNumber ? record : { ...record, stepNumber },
  );

  private readonly propertyView = computedPer(
    (group: ConfigProperty, level: number, stepNumber: number): ConfigPropertyViewData => {
      const { optionId, heading, description, isMandatory, options = [] } = group;
      const showImage = this.brandRules.showMenuImages(group);
      const { mappedOptions, propertyVariant } = this._getOptions({
        options,
        level,
        showImage,
        isMandatory,
      });
      return {
        id: optionId,
        code: optionId,
        name: heading,
        description,
        variant: propertyVariant,
        required: isMandatory,
        isMandatory,
        isExpanded: isMandatory,
        isDefaultExpanded: isMandatory || !group.isCollapsible,
        showRequiredLabel: this.showRequiredLabel,
        multiSelect: group.isMultiSelect,
        selectedDescription: this.brandRules.getSelectedOptionDescription(
          group.selectedConfigOptions,
        ),
        stepNumber,
        options: [
          ...mappedOptions.filter(({ isUnavailable }) => !isUnavailable),
          ...mappedOptions.filter(({ isUnavailable }) => isUnavailable),
        ],
        errorMessage: this.decodeErrorMessage(group),
        isInvalid: group.isInValid,
        isAlcohol: group.isAlcohol,
        selectedCount: this.getSelectedOptionsCount(mappedOptions),
        showDescriptionBox: Boolean(this.brandRules.isTemperatureDescriptionVisible()),
        title: this.getTemperatureSelectionTitle(heading, description),
        placeholder: this.getTemperatureSelectionPlaceholder(group.adminDisplayName),
        parentOptionVariant: group.parentOptionVariant,
        isDirty: group.isDirty,
        depth: group.depth,
        floor: group.floor,
        selected: group.selected,
      };
    },
  );

  _getOptions({ options, level, showImage, isMandatory }: OptionsOfGroup) {
    return {
      mappedOptions: options.map((one) => this.optionView(one, level, showImage, isMandatory)),
      propertyVariant: options[0]?.parent.variant,
    };
  }

  private readonly optionView = computedPer(
    (
      option: ConfigOption,
      level: number,
      showImage: boolean,
      isMandatory: boolean,
    ): ConfigOptionView => {
      const { selectedId, optionId, description, selected, isBeverageItem } = option;
      const { isAlcohol } = this._decodeIsAlcohol(
        option.isAlcohol,
        option.alcoholSubClassification,
      );
      return {
        id: selectedId,
        code: selectedId,
        value: selectedId,
        selectedId,
        skuId: optionId,
        name: description || option.name,
        skuDisplayName: option.skuDisplayName,
        selectionDisplayName: option.selectionDisplayName,
        description,
        longDescription: description,
        selectedDescription: "",
        imageUrl: option.thumbnailImage,
        showImage,
        isSelected: selected,
        optionType: option.optionType,
        price: option.price,
        displayPrice: option.displayPrice,
        variant: option.variant,
        isUnavailable: this.checkSkuAvailibility(optionId),
        isDisabled: this._isOptionDisabled(selectedId, selected),
        isBeverageItem: this._decodeIsBeverageItem(isAlcohol, isBeverageItem, isMandatory),
        isAlcohol,
        properties: this._getProperties(option.options ?? [], level + 1),
      };
    },
  );

  /** In a dish such as a flight of wines, whether the choice is already made in another group. */
  _isOptionDisabled(selectedId: string, isSelected: boolean): boolean {
    const choice = choiceIn(selectedId);
    if (isSelected || !choice || !this.isGenerousPour) return false;
    return this.selectedIds.some((id) => choiceIn(id) === choice);
  }

  getSelectedOptionsCount(options: readonly ConfigOptionView[]): string {
    const counted = options.filter(({ optionType }) => optionType);
    const words = counted.flatMap(({ optionType = "" }) => countedTypes[optionType] ?? []);
    const count = counted.filter(({ isSelected }) => isSelected).length;
    return words.length && count ? ` ${count} ${words.at(-1)}` : "";
  }

  decodeErrorMessage({ displayName }: Pick<ConfigProperty, "displayName">) {
    return `Oops! You forgot to add ${displayName ?? ""}`;
  }

  getTemperatureSelectionTitle(heading?: string, description?: string): string | null {
    const isFromMenu = this.brandRules.shouldShowTemperatureSelectionDescriptionValuesFromAPI();
    const hasOwnText = Boolean(heading || description);
    return isFromMenu && hasOwnText ? null : "How do you want your Steak to be cooked";
  }

  getTemperatureSelectionPlaceholder(adminDisplayName?: string) {
    return adminDisplayName || "Select Steak Temperature";
  }
}
