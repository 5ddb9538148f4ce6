import type { OptionProps } from "../../choice-props";
import { ChoiceSheet } from "../nested/choice-sheet";
import { ListItemAccordion } from "../nested/expand-controls";
import { useNestedChoices } from "../nested/use-nested-choices";
import { OptionBox } from "../option-box";
import { ListItemRow } from "./list-item-row";

/** An option whose own choices open in a sheet, and by themselves where some have to be made. */
export function ListItemMobileApp(option: OptionProps) {
  const { isSelected, isUnavailable, properties } = option;
  const choices = useNestedChoices(option);
  const hasDuties = properties.some(({ required }) => required);
  return (
    <OptionBox isSelected={isSelected}>
      <ListItemRow
        isUnreported
        onToggle={(isChosen) => isChosen && hasDuties && choices.open()}
        option={{ ...option, isAlcohol: false, isBeverageItem: false, isDisabled: false }}
        renderRight={
          isSelected &&
          !isUnavailable && (
            <ListItemAccordion
              name={option.name}
              isExpanded={choices.isExpanded}
              onPress={choices.open}
            />
          )
        }
      />
      <ChoiceSheet choices={choices} option={option} />
    </OptionBox>
  );
}
