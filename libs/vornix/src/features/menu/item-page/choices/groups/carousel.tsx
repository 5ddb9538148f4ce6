import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import type { PropertyProps } from "../choice-props";
import { ValidationErrorMessage } from "./validation-error-message";

/** A group's options in rows, without a heading. */
export const Carousel = (property: PropertyProps) => (
  <>
    <ValidationErrorMessage {...property} />
    <HStack flexWrap="wrap">
      {property.options.map((option) => (
        <Box key={option.id} mt={5} mx={2}>
          {property.renderItem(option)}
        </Box>
      ))}
    </HStack>
  </>
);
