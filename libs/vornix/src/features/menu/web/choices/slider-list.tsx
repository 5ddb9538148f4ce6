import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { PropertyProps } from "../../item-page/choices/choice-props";
import { ValidationErrorMessage } from "../../item-page/choices/groups/validation-error-message";
import { OptionStrip } from "./option-strip";

/** A group with its options as a row of chips. */
export const SliderList = (property: PropertyProps) => (
  <Box bg="white" width="100%">
    <HStack justifyContent="space-between" pt={4} px={4}>
      <Text variant="sliderTitleText">{property.name}</Text>
      {property.required && property.showRequiredLabel && (
        <Text color="requiredTextColor" variant="sliderTitleText">
          (Required)
        </Text>
      )}
    </HStack>
    <OptionStrip gaps={{ my: 2 }} {...property} />
    <ValidationErrorMessage {...property} />
  </Box>
);
