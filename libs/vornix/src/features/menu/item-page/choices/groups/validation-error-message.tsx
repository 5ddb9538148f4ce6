import { Text } from "vornix/ui/elements/text";
import { Alert } from "vornix/ui/overlay/alert";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { missingWithin } from "../../../item/missing-choice";
import type { PropertyProps } from "../choice-props";

/** Shows the first error about a missing choice in a group or below its selected options. */
export function ValidationErrorMessage(property: PropertyProps) {
  const missing = missingWithin(property);
  if (!missing) return null;
  return (
    <Alert
      bg="themeErrorColor"
      borderColor="themeErrorTextColor"
      borderRadius={{ base: 0, md: 8 }}
      borderWidth={1}
      mt={{ base: 0, md: 4 }}
      mx={{ base: 0, md: 4 }}
    >
      <BrandIcon alt="" height={16} iconName="exclamation" width={20} />
      <Text flex={1} variant="menuDetailErrorText">
        {missing.errorMessage}
      </Text>
    </Alert>
  );
}
