import type { BoxProps } from "vornix/ui/elements/box";
import { View } from "vornix/ui/elements/view";

export const CardLayout = (props: BoxProps) => (
  <View
    bg="createAccountLocationCardBackgroundColor"
    mx={5}
    my={1}
    radiusValue={12}
    shadow={1}
    variant="borderRadiusValue"
    {...props}
  />
);
