import type { OptionProps } from "../../choice-props";
import { OptionBox } from "../option-box";
import { ListItemRow } from "./list-item-row";

/** An option without groups, in a list. */
export const ListItem = (option: OptionProps) => (
  <OptionBox isSelected={option.isSelected} selectedColor="menuCustomisationListIItemActiveColour">
    <ListItemRow option={option} />
  </OptionBox>
);
