import { Box } from "vornix/ui/elements/box";
import { Collapse } from "vornix/ui/elements/collapse";
import { Text } from "vornix/ui/elements/text";
import type { OptionProps } from "../../choice-props";
import { useNestedChoices } from "../nested/use-nested-choices";
import { OptionBox } from "../option-box";
import { OptionPress } from "../option-press";

/** An option with choices of its own, which expand below it. */
export function ListItemWithMultipleCarousels(option: OptionProps) {
  const { name, description, displayPrice, isSelected, isUnavailable } = option;
  const { onSelect, properties, Choices } = option;
  const { isExpanded, toggle } = useNestedChoices(option);
  return (
    <OptionBox
      bg={isSelected ? "background.100" : "white"}
      isSelected={isSelected}
      overflow="hidden"
    >
      <OptionPress
        direction="row"
        isBlocked={isUnavailable}
        justifyContent="space-between"
        onToggle={toggle}
        option={option}
        p={4}
      >
        <Box flex={1}>
          <Text fontSize={16} fontWeight={500}>
            {name}
          </Text>
          {Boolean(description) && (
            <Text fontSize={14} fontWeight={300} mt={1}>
              {description}
            </Text>
          )}
          {isSelected && (
            <Text fontSize={12} fontWeight={300} mt={1}>
              {`1. ${description ?? ""}`}
            </Text>
          )}
        </Box>
        {displayPrice !== "0.00" && <Text>{displayPrice}</Text>}
      </OptionPress>
      <Collapse isOpen={isExpanded}>
        <Choices onSelect={onSelect} properties={properties} />
      </Collapse>
    </OptionBox>
  );
}
