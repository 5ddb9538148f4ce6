import type { BoxProps } from "vornix/ui/elements/box";
import { View } from "vornix/ui/elements/view";

/** The frame of cards on the account's and the orders' screens. */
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
