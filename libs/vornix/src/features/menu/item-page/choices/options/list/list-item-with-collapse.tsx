import type { ComponentType } from "react";
import { Box } from "vornix/ui/elements/box";
import { Collapse } from "vornix/ui/elements/collapse";
import type { OptionProps } from "../../choice-props";
import { useScrollIntoSight } from "../../use-scroll-into-sight";
import type { ExpandControlProps } from "../nested/expand-controls";
import { useNestedChoices } from "../nested/use-nested-choices";
import { OptionBox } from "../option-box";
import { ListItemRow } from "./list-item-row";

interface ListItemWithCollapseProps {
  option: OptionProps;
  Control: ComponentType<ExpandControlProps>;
}

/** An option with choices of its own, which expand below its row. */
export function ListItemWithCollapse({ option, Control }: ListItemWithCollapseProps) {
  const { isSelected } = option;
  const { isExpanded, toggle } = useNestedChoices(option);
  const [box, scrollIntoSight] = useScrollIntoSight();
  return (
    <OptionBox isSelected={isSelected} ref={box}>
      <ListItemRow
        borderBottomRadius={isExpanded ? 0 : undefined}
        option={{ ...option, isDisabled: false }}
        renderRight={
          isSelected && <Control name={option.name} isExpanded={isExpanded} onPress={toggle} />
        }
      />
      <Collapse isOpen={isExpanded} onAnimationEnd={() => isExpanded || scrollIntoSight()}>
        <Box bg="white" borderBottomRadius={11} overflow="hidden" pb={3}>
          <option.Choices onSelect={option.onSelect} properties={option.properties} />
        </Box>
      </Collapse>
    </OptionBox>
  );
}
