import { Box } from "vornix/ui/elements/box";
import type { PropertyProps } from "../choice-props";
import { Accordion } from "./accordion";
import { OptionStrip } from "./option-strip";
import { ValidationErrorMessage } from "./validation-error-message";

/** A top-level group in which the guest can select several options. */
export const AccordionWithCarousel = (property: PropertyProps) => (
  <Accordion {...property}>
    <ValidationErrorMessage {...property} />
    <Box bg="menuitemDetailScreenBackgroundColor">
      <OptionStrip
        gaps={{ mx: 2, my: 6 }}
        options={property.options}
        renderItem={property.renderItem}
      />
    </Box>
  </Accordion>
);
