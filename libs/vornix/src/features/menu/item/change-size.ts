import { runInAction } from "mobx";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";
import type { ItemSelection } from "./item-selection";

interface Answer {
  option: ConfigOption;
  isChosen: boolean;
}

/**
 * Chooses another size of a dish. What the guest has chosen and left out stays so, as far as the new
 * size has the same options: who leaves out the onions may not stand them.
 */
export const changeSize = (model: ItemSelection, id: string) =>
  runInAction(() => {
    const dish = model.selectedMenuItemDetail;
    const isThere = ({ optionId }: ConfigOption) => !model.checkSkuAvailibility(optionId);
    // Selecting a size clears the one before.
    const answers = answersFrom(dish?.selectedSKU?.options, dish?.findSKU(id)?.options, isThere);
    model.selectSKU(id);
    for (const { option, isChosen } of answers) {
      if (option.selected !== isChosen) model.selectOptionBySelectedId(option.selectedId, isChosen);
    }
  });

/** How the groups of one size answer those of another; by their names, since ids may differ. */
function answersFrom(
  before: readonly ConfigProperty[] = [],
  groups: readonly ConfigProperty[] = [],
  isThere: (option: ConfigOption) => boolean,
): Answer[] {
  return groups.flatMap((group) => {
    const known = before.find(
      ({ displayName, heading }) => displayName === group.displayName && heading === group.heading,
    );
    const shared = (group.options ?? []).filter(isThere).flatMap((option) => {
      const same = known?.options?.find(
        ({ displayName, optionType }) =>
          displayName === option.displayName && optionType === option.optionType,
      );
      return same ? { option, isChosen: same.selected, before: same.options } : [];
    });
    const chosen = shared.filter(({ isChosen }) => isChosen);
    // Where nothing was chosen that there still is, the menu's suggestion answers what has to be.
    if (group.isMandatory && !chosen.length) return [];
    return [
      ...shared.filter(({ isChosen }) => !isChosen),
      ...chosen.flatMap((answer) => [
        answer,
        ...answersFrom(answer.before, answer.option.options, isThere),
      ]),
    ];
  });
}
