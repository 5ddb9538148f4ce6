import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "../small/brand-icon";

export const DirectionsButton = ({ children, ...props }: PressableProps) => (
  <Button bg="secondary.300" radiusValue={8} space={2} variant="borderRadiusValue" {...props}>
    <Text color="viewDirectionButtonTextColor" flexShrink={1} textTransform="uppercase">
      {children}
    </Text>
    <BrandIcon
      fill="viewDirectionButtonTextColor"
      height={16}
      iconName="view-direction-button-arrow"
      width={16}
    />
  </Button>
);
