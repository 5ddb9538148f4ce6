import { Box } from "vornix/ui/elements/box";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import type { OptionProps } from "../../choice-props";
import { ChoicesHeader } from "./choices-header";
import { ThreeDotButton } from "./expand-controls";
import type { NestedChoices } from "./use-nested-choices";

interface ChoicesPopoverProps {
  option: OptionProps;
  choices: NestedChoices;
}

/**
 * The popover with the groups within an option, and its button. Closing it keeps the option, even
 * if a choice is missing.
 */
export function ChoicesPopover({ option, choices }: ChoicesPopoverProps) {
  const { name, description, properties, onSelect, Choices } = option;
  const { isExpanded, open, close } = choices;
  return (
    <Popover
      hasArrow
      isOpen={isExpanded}
      onClose={close}
      onOpen={open}
      trigger={(props) => <ThreeDotButton name={name} isExpanded={isExpanded} {...props} />}
    >
      <PopoverContent
        accessibilityLabel={name}
        bg="white"
        borderRadius={8}
        maxWidth="100%"
        width="400px"
      >
        <ChoicesHeader onClose={close} title={description} />
        <Box borderBottomWidth={1} borderColor="themeSectionSeparator" borderTopWidth={1} mb={4}>
          <Choices onSelect={onSelect} properties={properties} />
        </Box>
      </PopoverContent>
    </Popover>
  );
}
