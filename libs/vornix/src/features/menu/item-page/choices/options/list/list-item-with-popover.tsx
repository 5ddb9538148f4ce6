import type { OptionProps } from "../../choice-props";
import { ChoicesPopover } from "../nested/choices-popover";
import { useNestedChoices } from "../nested/use-nested-choices";
import { OptionBox } from "../option-box";
import { ListItemRow } from "./list-item-row";

/** An option with choices of its own, which open in a popover. */
export function ListItemWithPopover(option: OptionProps) {
  const { isSelected } = option;
  const choices = useNestedChoices(option);
  return (
    <OptionBox isSelected={isSelected}>
      <ListItemRow
        option={{ ...option, isDisabled: false }}
        renderRight={isSelected && <ChoicesPopover choices={choices} option={option} />}
      />
    </OptionBox>
  );
}
