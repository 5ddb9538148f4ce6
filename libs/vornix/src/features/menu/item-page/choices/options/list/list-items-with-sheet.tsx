import type { OptionProps } from "../../choice-props";
import { ChoiceSheet } from "../nested/choice-sheet";
import { ListItemAccordion } from "../nested/expand-controls";
import { type NestedChoices, useNestedChoices } from "../nested/use-nested-choices";
import { OptionBox } from "../option-box";
import type { OptionPressProps } from "../option-press";
import { ListItemRow } from "./list-item-row";

/** An option with choices of its own, which open in a sheet. */
export const ListItemMobileBottomDrawer = (option: OptionProps) => (
  <ListItemWithSheet choices={useNestedChoices(option)} option={option} />
);

/**
 * An option with choices of its own, which open in a sheet. If one of these is mandatory, selecting
 * the option opens the sheet.
 */
export function ListItemMobileApp(option: OptionProps) {
  const choices = useNestedChoices(option);
  const hasMandatoryGroup = option.properties.some(({ required }) => required);
  return (
    <ListItemWithSheet
      choices={choices}
      isUnreported
      onToggle={(isChosen) => isChosen && hasMandatoryGroup && choices.open()}
      option={{ ...option, isAlcohol: false, isBeverageItem: false }}
    />
  );
}

interface ListItemWithSheetProps
  extends Pick<OptionPressProps, "isUnreported" | "onToggle" | "option"> {
  choices: NestedChoices;
}

function ListItemWithSheet({ choices, option, ...press }: ListItemWithSheetProps) {
  const { name, isSelected, isUnavailable } = option;
  return (
    <OptionBox isSelected={isSelected}>
      <ListItemRow
        {...press}
        option={{ ...option, isDisabled: false }}
        renderRight={
          isSelected &&
          !isUnavailable && (
            <ListItemAccordion name={name} isExpanded={choices.isExpanded} onPress={choices.open} />
          )
        }
      />
      <ChoiceSheet choices={choices} option={option} />
    </OptionBox>
  );
}
