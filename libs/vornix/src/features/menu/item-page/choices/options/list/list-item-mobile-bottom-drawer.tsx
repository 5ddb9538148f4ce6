import type { OptionProps } from "../../choice-props";
import { ChoiceSheet } from "../nested/choice-sheet";
import { ListItemAccordion } from "../nested/expand-controls";
import { useNestedChoices } from "../nested/use-nested-choices";
import { OptionBox } from "../option-box";
import { ListItemRow } from "./list-item-row";

/** An option whose own choices open in a sheet. */
export function ListItemMobileBottomDrawer(option: OptionProps) {
  const { isSelected, isUnavailable } = option;
  const choices = useNestedChoices(option);
  return (
    <OptionBox isSelected={isSelected}>
      <ListItemRow
        option={{ ...option, isDisabled: false }}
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
