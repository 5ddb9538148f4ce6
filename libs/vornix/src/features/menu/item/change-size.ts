import { runInAction } from "mobx";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";
import type { ItemSelection } from "./item-selection";

interface KeptChoice {
  option: ConfigOption;
  isChosen: boolean;
}

/**
 * Selects another size of a dish, and keeps the guest's choices for options that the new size also
 * offers. Deselected options stay deselected, because the guest may be allergic to them.
 */
export const changeSize = (model: ItemSelection, id: string) =>
  runInAction(() => {
    const dish = model.selectedMenuItemDetail;
    // Read the choices first, because selecting a size clears those of the previous one.
    const kept = choicesToKeep(dish?.selectedSKU?.options, dish?.findSKU(id)?.options);
    model.selectSKU(id);
    for (const { option, isChosen } of kept) {
      if (option.selected !== isChosen) model.selectOptionBySelectedId(option.selectedId, isChosen);
    }
  });

/** Finds the choices for options that both sizes have. Compares names, because ids may differ. */
function choicesToKeep(
  before: readonly ConfigProperty[] = [],
  groups: readonly ConfigProperty[] = [],
): KeptChoice[] {
  return groups.flatMap((group) => {
    const known = before.find(
      ({ displayName, heading }) => displayName === group.displayName && heading === group.heading,
    );
    const shared = (group.options ?? []).flatMap((option) => {
      const same = known?.options?.find(
        ({ displayName, optionType }) =>
          displayName === option.displayName && optionType === option.optionType,
      );
      return same ? { option, isChosen: same.selected, before: same.options } : [];
    });
    const chosen = shared.filter(({ isChosen }) => isChosen);
    // If no choice is left for a mandatory group, use the menu's default.
    if (group.isMandatory && !chosen.length) return [];
    return [
      ...shared.filter(({ isChosen }) => !isChosen),
      ...chosen.flatMap((choice) => [
        choice,
        ...choicesToKeep(choice.before, choice.option.options),
      ]),
    ];
  });
}
