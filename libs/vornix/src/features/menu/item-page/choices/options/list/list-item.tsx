import type { OptionProps } from "../../choice-props";
import { OptionBox } from "../option-box";
import { ListItemRow } from "./list-item-row";

/** An option without groups, as a list item. */
export const ListItem = (option: OptionProps) => (
  <OptionBox isSelected={option.isSelected} selectedColor="menuCustomisationListIItemActiveColour">
    <ListItemRow option={option} />
  </OptionBox>
);
