import { Box } from "vornix/ui/elements/box";
import { HStackWithArrows } from "vornix/widgets/scrollers/h-stack-with-arrows";
import type { OptionStripProps } from "../../item-page/choices/groups/option-strip";

/** A row of options that scrolls sideways. */
export const OptionStrip = ({ options, renderItem, gaps }: OptionStripProps) => (
  <HStackWithArrows alignItems="flex-start" px={2}>
    {options.map((option) => (
      <Box key={option.id} flexShrink={0} {...gaps}>
        {renderItem(option)}
      </Box>
    ))}
  </HStackWithArrows>
);
