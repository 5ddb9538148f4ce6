import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { PropertyProps } from "../choice-props";
import { ChipRows } from "./chip-rows";
import { ValidationErrorMessage } from "./validation-error-message";

/** A group with chips as options. */
export const SliderGrid = (property: PropertyProps) => (
  <Box width="100%">
    <HStack alignItems="center" px={4} py={2}>
      <Text flex={1} fontSize={14} fontWeight={400}>
        {property.name}
      </Text>
      {property.selectedCount !== "" && (
        <Text color="menuSliderSelectedCountTextColor" fontSize={12} fontWeight={300}>
          {property.selectedCount}
        </Text>
      )}
      {property.required && property.showRequiredLabel && (
        <Text color="requiredTextColor" fontSize={12} fontWeight={400} ml={2}>
          (Required)
        </Text>
      )}
    </HStack>
    <ChipRows {...property} />
    <ValidationErrorMessage {...property} />
  </Box>
);
