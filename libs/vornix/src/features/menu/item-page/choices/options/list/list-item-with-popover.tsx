import { Box } from "vornix/ui/elements/box";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import type { OptionProps } from "../../choice-props";
import { ThreeDotButton } from "../nested/expand-controls";
import { useNestedChoices } from "../nested/use-nested-choices";
import { OptionBox } from "../option-box";
import { ListItemRow } from "./list-item-row";

/** An option whose own choices open beside its row. */
export function ListItemWithPopover(option: OptionProps) {
  const { isSelected, onSelect, properties, Choices } = option;
  const { isExpanded, open, close } = useNestedChoices(option);
  return (
    <OptionBox isSelected={isSelected}>
      <ListItemRow
        option={{ ...option, isDisabled: false }}
        renderRight={
          isSelected && (
            <Popover
              isOpen={isExpanded}
              onClose={close}
              onOpen={open}
              trigger={(props) => (
                <ThreeDotButton name={option.name} isExpanded={isExpanded} {...props} />
              )}
            >
              <PopoverContent borderRadius={8} width="400px">
                <Box borderBottomWidth={1} borderColor="themeSectionSeparator" borderTopWidth={1}>
                  <Choices onSelect={onSelect} properties={properties} />
                </Box>
              </PopoverContent>
            </Popover>
          )
        }
      />
    </OptionBox>
  );
}
