import { Box } from "vornix/ui/elements/box";
import type { PropertyProps } from "../choice-props";
import { Accordion } from "./accordion";
import { ValidationErrorMessage } from "./validation-error-message";

/** A top-level group with a list of options. */
export const AccordionWithList = (property: PropertyProps) => (
  <Accordion {...property}>
    <ValidationErrorMessage {...property} />
    <Box bg="mobileAppAuthBg" flexDirection={{ base: "column", md: "row" }} flexWrap="wrap" py={2}>
      {property.options.map((option) => (
        <Box key={option.id} px={4} py={1} width={{ base: "100%", lg: "50%" }}>
          {property.renderItem(option)}
        </Box>
      ))}
    </Box>
  </Accordion>
);
